import type { GetLocale } from '@packages/localisation';

/** A model's name in capitals is its locale key. Most models are called alike everywhere and have none. */
export function getModelName(model: string, getLocale: GetLocale): string {
  const key = model.toUpperCase();
  const text = getLocale(key);
  return text === key ? model : text;
}
