import { afterInteractions } from './afterInteractions';

/** Milliseconds after which the page before has gone, and its focus with it. */
const SLIDE = 500;

const isInSight = (view: Element) =>
  view.getClientRects().length > 0 && !view.closest('[inert], [aria-hidden=true]');

/** Another page has come: its title is read out, and the keyboard goes on from there. */
export function focusPage() {
  afterInteractions(() => {
    if (document.activeElement !== document.body) return; // a field or a dialog has the focus
    const title = [...document.querySelectorAll<HTMLElement>('[role=heading]')].find(isInSight);
    if (!title) return;
    title.tabIndex = -1;
    title.style.outline = 'none';
    title.focus({ preventScroll: true });
  }, SLIDE);
}
