import type { Opener } from './opener.types';
import { randomId } from './randomId';

/** What had the focus last on the page itself. A button that waits for an answer has lost it by the time a dialog opens. */
let onPage: Element | undefined;
const findDialog = (view: Element) => view.closest('[role=dialog]');
document.addEventListener('focusin', ({ target }) => {
  if (target instanceof Element && !findDialog(target)) onPage = target;
});

/** By its title. When another one takes the title's place, the dialog has no name rather than a wrong one. */
function nameDialog(start: Element) {
  const dialog = findDialog(start);
  const title = dialog?.querySelector('[role=heading]');
  if (!title) return;
  title.id ||= randomId();
  dialog?.setAttribute('aria-labelledby', title.id);
}

export const opener: Opener = {
  remember: () => undefined,
  getWayBack() {
    const { activeElement } = document;
    const own = activeElement && findDialog(activeElement) ? activeElement : onPage;
    return (left) => {
      // Unless the page, or the next dialog, has taken it. The closed one may still be fading.
      const holder = document.activeElement;
      const isInClosed = left instanceof Element && left.parentElement?.contains(holder);
      if (holder !== document.body && !holder?.closest('[inert]') && !isInClosed) return;
      const view = own?.isConnected ? own : onPage;
      if (view instanceof HTMLElement) view.focus({ preventScroll: true });
    };
  },
  enter(start) {
    if (!(start instanceof HTMLElement)) return;
    nameDialog(start);
    start.focus({ preventScroll: true });
  },
};
