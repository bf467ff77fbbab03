/*
 * Runs two tables of texts through normalisePhone, one of valid mobile numbers and one of
 * everything else. The validity check takes the table's expected phone, so it also holds the
 * tables themselves to isMobileNumber.
 */
import { isMobileNumber } from './isMobileNumber';
import { normalisePhone } from './normalisePhone';

// In the last row the text shrinks to "+789991234567", where both "+7" and the 8 stand before the
// first 9 and are replaced together by one "+7".
test.each([
  ['a full number', '+7 (999) 123-45-67', '+79991234567'],
  ['without the plus', '7 999 123 45 67', '+79991234567'],
  ['without the country', '999 123-45-67', '+79991234567'],
  ['dialled within the country', '8 (999) 123-45-67', '+79991234567'],
  ['with dots', '8.999.123.45.67', '+79991234567'],
  [
    'with a name, dashes and marks of a web page',
    'Тел.:\u00a0\u202a+7\u2011999\u2013123\u201345\u201367\u202c',
    '+79991234567',
  ],
  ['pasted behind the country code', '+7 +7 999 123 45 67', '+79991234567'],
  ['pasted behind it with an 8', '+7 89991234567', '+79991234567'],
])('takes a mobile number %s', (_case, text, phone) => {
  expect(normalisePhone(text)).toBe(phone);
  expect(isMobileNumber(phone)).toBe(true);
});

// These include states while typing: a lone 8 gives "+78", and the 9 typed next turns "+789" into
// "+79".
test.each([
  ['nothing', '', ''],
  ['a first 7', '7', '+7'],
  ['a 7 too many', '+77', '+7'],
  ['a first 9', '9', '+79'],
  ['a first 8', '8', '+78'],
  ['a 9 after the 8', '+7 89', '+79'],
  ['the rest of a deleted country code', '+', '+'],
  ['a number of the capital', '8 495 123 45 67', '+784951234567'],
  ['a number of another country', '+998 90 123 45 67', '+998901234567'],
  ['a digit too many', '+7 999 123 45 678', '+799912345678'],
])('keeps %s, which is no mobile number', (_case, text, phone) => {
  expect(normalisePhone(text)).toBe(phone);
  expect(isMobileNumber(phone)).toBe(false);
});
