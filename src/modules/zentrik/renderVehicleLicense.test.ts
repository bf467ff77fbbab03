/*
 * Checks that short plates are spaced out, a long one stays as it is and an empty one becomes
 * blanks.
 */
import { renderVehicleLicense } from './renderVehicleLicense';

test.each([
  ['м123ор77', 'М 123 ор 77'],
  ['А123 ВС77', 'А 123 ВС 77'],
  ['А 123 ВС 777', 'А 123 ВС 777'],
  ['', '   '],
])('the plate "%s" is shown as "%s"', (license, shown) => {
  expect(renderVehicleLicense(license)).toBe(shown);
});
