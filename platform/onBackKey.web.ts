import type { OnBackKey } from './onBackKey.types';

const handlers = new Set<() => boolean>();

// An open `Modal` of the toolkit takes the key first, as on Android: it stops the event at the document.
window.addEventListener('keyup', ({ key }) => {
  if (key === 'Escape') [...handlers].findLast((handler) => handler());
});

/** The Escape key is the browser's back key. */
export const onBackKey: OnBackKey = (handler) => {
  const ownHandler = () => handler();
  handlers.add(ownHandler);
  return () => void handlers.delete(ownHandler);
};
