/** For what lies under a dialog: screen readers pass over it and, in the browser, the keyboard does too. */
export const outOfReach = { 'aria-hidden': true, inert: true };
