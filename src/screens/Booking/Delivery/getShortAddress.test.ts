/*
 * Checks that a long address keeps two parts and a single part stays whole.
 */
import { getShortAddress } from './getShortAddress';

test.each([
  ['Лесная улица, 20, Москва, Россия, 125047', 'Лесная улица, 20'],
  ['Россия', 'Россия'],
])('%s is shown as "%s"', (address, short) => {
  expect(getShortAddress(address)).toBe(short);
});
