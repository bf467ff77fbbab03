const groupDigits = (digits: string) => digits.replace(/\d(?=(\d{3})+$)/g, '$& ');

/** "1 234 567". Nothing is "0". Digits after a decimal point stay together. */
export const modifyNumberWithDelimiters = (value: number | string | null | undefined): string =>
  value ? String(value).replace(/\.?\d+/g, (run) => (run.startsWith('.') ? run : groupDigits(run))) : '0';

/** "1 234 567.5". Nothing is an empty text, and a fraction of nothing but zeros is dropped. */
export function numberWithSpace(value?: number | string | null): string {
  if (value === undefined || value === null) return '';
  const [whole, fraction] = String(value).replace(/\s/g, '').split('.');
  return groupDigits(whole) + (Number(fraction ?? 0) === 0 ? '' : `.${fraction}`);
}
