/** The language when there is nothing in the chosen one. */
export const LOCALE_DEFAULT = 'en';
