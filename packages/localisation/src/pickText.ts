type Pair = { ru?: unknown; en?: unknown };

/** One of a pair that comes in both languages. Whoever reads neither gets English. */
export const pickText = <Texts extends Pair>(texts: Texts, lang: string | null): Texts['ru' | 'en'] =>
  texts[toTextLanguage(lang)];

export const toTextLanguage = (lang: string | null) => (lang === 'ru' ? 'ru' : 'en');
