const words = /[A-Z]{2,}(?=[A-Z][a-z]+|\b)|[A-Z]?[a-z]+\d*|[A-Z]|\d+/g;

/** "Phantom Black" → "phantom_black": makes a locale key of the backend's names. */
export const toSneakCase = <Text extends string | null | undefined>(text: Text) =>
  text && (text.match(words) ?? []).map((word) => word.toLowerCase()).join('_');
