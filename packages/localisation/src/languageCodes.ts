type LanguageCode = { current: string | null };

/** The language that the application shows, for code outside views. Elements ask `useLocale`. */
export const appLanguageCode: LanguageCode = { current: null };

/** The language that the customer prefers on the phone. */
export const deviceLanguageCode: LanguageCode = { current: null };
