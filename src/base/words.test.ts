/*
 * Tables of inputs and expected texts pin down the small helpers of this folder: plural forms,
 * digit grouping, the e-mail pattern, locale keys, number plates and short names. The plural cases
 * first set the app's shared language code, then ask for the words. The last table calls its
 * helpers while the table is being built, so one that throws there stops the whole file from
 * loading instead of failing a single case.
 */
import { appLanguageCode } from '@packages/localisation';

import { EMAIL_REGEXP } from './EMAIL_REGEXP';
import { getShortUserName } from './getShortUserName';
import { modifyVehicleLicense } from './modifyVehicleLicense';
import { modifyNumberWithDelimiters, numberWithSpace } from './numbers';
import { declOfNum, getLocalizedDeclDays } from './plurals';
import { stringTemplateParser } from './stringTemplateParser';
import { toSneakCase } from './toSneakCase';

// Russian goes by the last two digits: 21 takes "день" like 1, but 11 and 111 take "дней". The
// sign doesn't matter, so -3 goes with 3. French gets the English words.
test.each([
  ['ru', 'день', [1, 21, 101, -1]],
  ['ru', 'дня', [2, 4, 22, 104, -3]],
  ['ru', 'дней', [0, 5, 11, 12, 14, 19, 20, 111, 112, 1.5]],
  ['en', 'day', [1, -1]],
  ['en', 'days', [0, 2, 5, 11, 21, 101]],
  ['fr', 'days', [2]],
])('in %s it is "%s" after %j', (lang, word, counts) => {
  // Must come before getLocalizedDeclDays is called. It is not put back, so the tests below run
  // with the last row's "fr".
  appLanguageCode.current = lang;
  // The count stands on both sides so that a failure shows which number it was.
  for (const count of counts)
    expect([count, declOfNum(count, getLocalizedDeclDays())]).toEqual([count, word]);
});

// The two functions part ways on a missing number ("0" against an empty text) and on whole
// amounts, where "1000.00" loses its zeros but "1000.50" keeps both digits. Digits after the point
// are not grouped.
test.each([
  [undefined, '0', ''],
  [0, '0', '0'],
  [999, '999', '999'],
  [-1234, '-1 234', '-1 234'],
  [1234567, '1 234 567', '1 234 567'],
  ['1000.00', '1 000.00', '1 000'],
  ['1000.50', '1 000.50', '1 000.50'],
  [0.12345, '0.12345', '0.12345'],
])('%s is written "%s", and as an amount "%s"', (number, text, amount) => {
  expect([modifyNumberWithDelimiters(number), numberWithSpace(number)]).toEqual([text, amount]);
});

test.each([
  ['a@b.ru', true],
  ['anna.petrova+cars@my-mail.ru', true],
  ['ANNA_1@mail.example.com', true],
  ['"anna petrova"@mail.ru', true],
  ['anna@[127.0.0.1]', true],
  ['anna..petrova@mail.ru', false],
  ['.anna@mail.ru', false],
  ['anna@mail', false],
  ['anna@mail.r', false],
  ['anna@mail.ru ', false],
  ['anna@petrova@mail.ru', false],
])('%s is an e-mail address: %s', (text, isAddress) => {
  expect(EMAIL_REGEXP.test(text)).toBe(isAddress);
});

// In "VINNumber #2" the capitals stop at "VIN", because "Number" has to start with its own
// capital. The space and "#" match nothing and fall out. "--" has no words at all, which gives an
// empty text and not null.
test.each([
  [toSneakCase('RentGoingScreen'), 'rent_going_screen'],
  [toSneakCase('Phantom Black'), 'phantom_black'],
  [toSneakCase('VINNumber #2'), 'vin_number_2'],
  [toSneakCase('--'), ''],
  [modifyVehicleLicense('а123вс777'), 'А 123 вс 777'],
  [modifyVehicleLicense('а123вс77'), 'А 123 вс 77'],
  [modifyVehicleLicense(''), 'а 111 аа 799'],
  [getShortUserName({ first_name: 'анна', last_name: 'каренина' }), 'Анна\u00A0К.'],
  [getShortUserName({ last_name: 'каренина' }), 'К.'],
  [getShortUserName({ first_name: '', last_name: '' }), '—'],
  [stringTemplateParser('{{a}} or {{ a }}, not {{b}}', { a: 0 }), '0 or 0, not {{b}}'],
])('words: %s', (text, expected) => {
  expect(text).toBe(expected);
});
