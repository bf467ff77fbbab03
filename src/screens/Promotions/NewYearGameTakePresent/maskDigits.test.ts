import { maskDigits } from './maskDigits';

const SNILS = '999-999-999 99';

test.each([
  ['', ''],
  ['123', '123'], // a separator at the end could not be deleted
  ['1234', '123-4'],
  ['12345678901', '123-456-789 01'],
  ['123 456 789-01, копия', '123-456-789 01'],
  ['1234567890123', '123-456-789 01'],
])('"%s" becomes "%s"', (typed, masked) => {
  expect(maskDigits(typed, SNILS)).toBe(masked);
});
