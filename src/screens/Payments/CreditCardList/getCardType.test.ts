/*
 * Checks which leading digits getCardType assigns to which payment system, and that other numbers
 * get the general title.
 */
import { getCardType } from './getCardType';

// Neighbours such as 2204 and 2205, 2220 and 2221, or 2720 and 2721 pin down where a range begins
// or ends.
test.each([
  ['4026', 'Visa Electron'],
  ['4111', 'Visa'],
  ['6011', 'Some payment system'],
  ['6200', 'Union Pay'],
  ['6761', 'Maestro'],
  ['2200', 'MIR'],
  ['2204', 'MIR'],
  ['2205', 'Some payment system'],
  ['2220', 'Some payment system'],
  ['2221', 'MasterCard'],
  ['2720', 'MasterCard'],
  ['2721', 'Some payment system'],
  ['3528', 'JCB'],
  ['3095', 'Diners club'],
  ['3700', 'American Express'],
])('%s… is a card of %s', (pan, title) => {
  // The four digits are filled up to a masked number, so 4026 becomes "402600******1234".
  expect(getCardType(`${pan}00******1234`).title).toBe(title);
});
