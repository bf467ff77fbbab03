/** What the toolkit leaves to the browser, which presses only its own elements. */
const PRESSED_BY: Record<string, string> = {
  ' ': '[role=checkbox], [role=switch], [role=radio], [role=tab]',
  Enter: '[role=link]:not(a)',
};

// On its way down: the toolkit lets nobody else know of a key that it takes for a press.
window.addEventListener(
  'keydown',
  (event) => {
    const { key, repeat, target } = event;
    if (!(key in PRESSED_BY) || !(target instanceof HTMLElement) || !target.matches(PRESSED_BY[key])) return;
    event.preventDefault(); // the page would scroll
    if (!repeat) target.click();
  },
  true,
);

export {};
