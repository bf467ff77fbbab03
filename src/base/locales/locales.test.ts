/*
 * Guards the texts of the locale families, which it reads from the folder itself, so a family left
 * out of the bundle is noticed. Each check gathers the keys of wrong texts and expects none, so a
 * failure names the keys to mend. The last test covers keys that are put together from data, which
 * the compiler can't check.
 */
import { readdirSync } from 'node:fs';

import { cities } from '../../../backend/world/cities';
import { paints } from '../../../backend/world/paints';
import { FUEL_TYPES } from '../cars';
import { REGIONS } from '../regions';
import { toSneakCase } from '../toSneakCase';
import { bundleLocalesData } from './bundleLocalesData';
import type { TextPairs } from './TextPairs';

/**
 * The small first letter leaves out `TextPairs.ts`, and the single dot leaves out this test. The
 * first export of a file is taken as its family.
 */
const families = readdirSync(__dirname)
  .filter((file) => /^[a-z]\w*\.ts$/.test(file) && file !== 'bundleLocalesData.ts')
  .map((file) => Object.values(require(`./${file}`) as Record<string, TextPairs>)[0]);
/**
 * Kept as a list, not an object: a key that two families give different texts stays in twice and
 * fails the comparison with the bundle.
 */
const texts = families.flatMap((family) => Object.entries(family));

/**
 * Sorted, because the languages may order the places differently. Texts without places give
 * undefined on both sides and match.
 */
const getPlaceholders = (text: string) => text.match(/\{\{.*?\}\}/g)?.sort();
const findKeys = (isWrong: (text: TextPairs[string], key: string) => boolean) =>
  texts.filter(([key, text]) => isWrong(text, key)).map(([key]) => key);

test('every text of every family is in both languages of the application', () => {
  // Relies on the order of the bundle: English first, Russian second.
  const [en, ru] = bundleLocalesData.map(({ data }) => data);

  expect(findKeys((text, key) => !text.en || !text.ru || en[key] !== text.en || ru[key] !== text.ru)).toEqual(
    [],
  );
});

test('both languages fill the same places', () => {
  expect(findKeys(({ en, ru }) => String(getPlaceholders(en)) !== String(getPlaceholders(ru)))).toEqual([]);
});

test('English texts hold no Russian letters', () => {
  expect(findKeys(({ en }) => /[а-яё]/i.test(en))).toEqual([]);
});

test('no word mixes letters that look alike', () => {
  // Catches a Cyrillic letter right beside a Latin one; "ё" lies outside the range from "а" to "я"
  // and is named apart.
  expect(findKeys(({ ru }) => /[а-яё][a-z]|[a-z][а-яё]/i.test(ru))).toEqual([]);
});

test('"e-mail" has a hyphen that never ends a line', () => {
  // The pattern holds the ordinary hyphen, so a text with the non-breaking one passes.
  expect(findKeys(({ en, ru }) => /e-mail/.test(en + ru))).toEqual([]);
});

// The compiler checks the keys that stand in the code. These are made of what the backend sends.
test('names from the backend have texts', () => {
  const cityNames = [...Object.keys(REGIONS), ...cities.map(({ name }) => name)];
  const keys = [
    ...cityNames,
    ...cityNames.map((name) => `${name}_prepositional`),
    ...Object.values(paints).map(({ name }) => toSneakCase(name)),
    ...Object.values(FUEL_TYPES),
  ];

  // The English table is enough, as the bundle fills both languages under the same keys.
  expect(keys.filter((key) => !(key in bundleLocalesData[0].data))).toEqual([]);
});
