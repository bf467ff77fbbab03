/*
 * Looks up month names by two-digit number, "01" being index 0.
 */
import { months } from '@packages/localisation';

/**
 * "3" fails the pattern and "00" gives index -1, so both yield undefined.
 */
const pick = (names: readonly string[], mm: string) =>
  /^\d\d$/.test(mm) ? names[Number(mm) - 1] : undefined;

/** "03" → "марта" */
export const modifyMonthRussian = (mm: string): string | undefined => pick(months.ru, mm);

/** "03" → "of March" */
export function modifyMonthEnglish(mm: string): string | undefined {
  const name = pick(months.en, mm);
  return name && `of ${name}`;
}

/** @public "10 03 2026" → "10 марта 2026" */
export function splitDateForMonthReplace(text: string): string {
  // An unknown month becomes an empty text; the rest stays.
  const [day, month, ...rest] = text.split(' ');
  return [day, modifyMonthRussian(month) ?? '', ...rest].join(' ');
}
