export type Language = 'ru' | 'en';

/** A text in both languages. Many answers carry the pair, others the one that the customer reads. */
export type Text = Record<Language, string>;
