/** A shown text in both languages, under its locale key. */
export type TextPairs = Record<string, { en: string; ru: string }>;
