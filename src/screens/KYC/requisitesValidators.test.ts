/*
 * Checks the validators through tables of good and bad numbers, then two rules of accounts.
 * `checks` brings the validators to one signature, so a table row needs just a name and a value.
 * Codes follow the order of the checks, so a bad row has to pass the earlier ones to reach its
 * own.
 */
import type { GetLocale } from '@packages/localisation';

import {
  validateBik,
  validateInn,
  validateKpp,
  validateKs,
  validateOgrn,
  validateOgrnip,
  validateRs,
  validateSnils,
} from './requisitesValidators';
import type { Value } from './requisitesValidators';

/**
 * Returns the key itself, so messages are compared as locale keys.
 */
const getKey = ((key: string) => key) as GetLocale;
const BIK = '041234567';
/**
 * Its key is 567, the end of the BIK: the weighted sum is 62 + 98 = 160, which ends in 0.
 */
const RS = '40702810500000000001';
/**
 * Its key is 034, from the BIK's fifth and sixth digits: 15 + 135 = 150.
 */
const KS = '30101810500000000567';

const checks = {
  inn: (value: Value) => validateInn(value, getKey),
  ogrn: (value: Value) => validateOgrn(value, getKey),
  ogrnip: (value: Value) => validateOgrnip(value, getKey),
  kpp: (value: Value) => validateKpp(value, getKey),
  bik: (value: Value) => validateBik(value, getKey),
  rs: (value: Value) => validateRs(value, BIK, getKey),
  ks: (value: Value) => validateKs(value, BIK, getKey),
  snils: validateSnils,
};

// The second OGRN leaves remainder 10, which counts as 0. The last two SNILS have sums 100 and
// 201, and both end in 00.
test.each<[keyof typeof checks, Value]>([
  ['inn', '1234567894'],
  ['inn', 1234567894],
  ['inn', '123456789047'],
  ['ogrn', '1234567890127'],
  ['ogrn', '1000000000000'],
  ['ogrnip', '312345678901230'],
  ['kpp', '7701AB001'],
  ['bik', BIK],
  ['rs', RS],
  ['ks', KS],
  ['snils', '11223344595'],
  ['snils', '10001899900'],
  ['snils', '90006999900'],
])('%s %s is right', (name, value) => {
  expect(checks[name](value)).toEqual({ result: true, error: {} });
});

// An INN ending in 047 is good, so 048 fails on its last check digit alone. A digit of another
// script is no digit here.
test.each<[keyof typeof checks, Value, number, string]>([
  ['inn', '', 1, 'inn_empty'],
  ['inn', undefined, 1, 'inn_empty'],
  ['inn', {} as string, 1, 'inn_empty'],
  ['inn', '12345 7894', 2, 'inn_numbers_only'],
  ['inn', '12345678٩4', 2, 'inn_numbers_only'],
  ['inn', '12345678904', 3, 'inn_length_not_equal'],
  ['inn', '1234567890', 4, 'wrong_control_sum'],
  ['inn', '123456789057', 4, 'wrong_control_sum'],
  ['inn', '123456789048', 4, 'wrong_control_sum'],
  ['ogrn', '123456789012', 3, 'ogrn_length_not_equal'],
  ['ogrn', '1234567890128', 4, 'wrong_control_sum'],
  ['ogrnip', '312345678901231', 4, 'wrong_control_sum'],
  ['kpp', '', 1, 'kpp_empty'],
  ['kpp', '77010100', 2, 'kpp_numbers_only'],
  ['kpp', '7701ab001', 3, 'kpp_length_not_equal'],
  ['kpp', '7701AB00A', 3, 'kpp_length_not_equal'],
  ['bik', '04123456', 3, 'bik_length_not_equal'],
  ['rs', RS.slice(1), 3, 'rs_length_not_equal'],
  ['ks', '', 1, 'ks_empty'],
  ['snils', '11223344596', 4, 'Неправильное контрольное число'],
])('%s "%s" gives code %s', (name, value, code, message) => {
  expect(checks[name](value)).toEqual({ result: false, error: { code, message } });
});

test('one wrong digit anywhere in an account is noticed', () => {
  for (const [name, account] of [
    ['rs', RS],
    ['ks', KS],
  ] as const)
    for (const place of [...account].keys()) {
      // A step up, or from 9 to 0, shifts the sum's last digit by the weight 7, 1 or 3, so it
      // cannot stay 0.
      const wrong = String((Number(account[place]) + 1) % 10);
      const typed = account.slice(0, place) + wrong + account.slice(place + 1);
      expect(checks[name](typed).error.code).toBe(4);
    }
});

test('without a good BIK there is nothing to check an account against', () => {
  // The BIK's error wins even though the account is empty too.
  expect(validateRs('', '04123456', getKey).error).toEqual({ code: 3, message: 'bik_length_not_equal' });
});
