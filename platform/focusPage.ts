/** Phones' screen readers find the next page by themselves. */
export const focusPage = () => undefined;
