declare global {
  namespace Localisation {
    /** Every locale key of the application, which declares them where its texts stand. */
    // oxlint-disable-next-line typescript/consistent-type-definitions -- only an interface can be added to
    interface Texts {}
  }
}

export type LocaleKey = keyof Localisation.Texts;

/** A key that the compiler can read has to exist. Keys made of the server's values are any text. */
export type TextKey<Key extends string> = Key extends LocaleKey
  ? Key
  : {} extends Record<Key, 1>
    ? Key
    : LocaleKey;

/** The text of a key, or the key itself when it has none. An empty key gives `null`, which draws nothing. */
export type GetLocale = <Key extends string>(key: TextKey<Key>) => string;
