/** No-break space. */
export const NBSP = '\u00A0';
