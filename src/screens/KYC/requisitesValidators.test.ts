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

const getKey = ((key: string) => key) as GetLocale;
const BIK = '041234567';
const RS = '40702810500000000001';
const KS = '30101810500000000567';

const checks = {
  inn: (value: never) => validateInn(value, getKey),
  ogrn: (value: never) => validateOgrn(value, getKey),
  ogrnip: (value: never) => validateOgrnip(value, getKey),
  kpp: (value: never) => validateKpp(value, getKey),
  bik: (value: never) => validateBik(value, getKey),
  rs: (value: never) => validateRs(value, BIK, getKey),
  ks: (value: never) => validateKs(value, BIK, getKey),
  snils: (value: never) => validateSnils(value),
};

test.each([
  ['inn', '1234567894', undefined, undefined],
  ['inn', 1234567894, undefined, undefined],
  ['inn', '123456789047', undefined, undefined],
  ['inn', '', 1, 'inn_empty'],
  ['inn', undefined, 1, 'inn_empty'],
  ['inn', {}, 1, 'inn_empty'],
  ['inn', '12345 7894', 2, 'inn_numbers_only'],
  ['inn', '12345678٩4', 2, 'inn_numbers_only'],
  ['inn', '12345678904', 3, 'inn_length_not_equal'],
  ['inn', '1234567890', 4, 'wrong_control_sum'],
  ['inn', '123456789057', 4, 'wrong_control_sum'],
  ['inn', '123456789048', 4, 'wrong_control_sum'],
  ['ogrn', '1234567890127', undefined, undefined],
  ['ogrn', '1000000000000', undefined, undefined],
  ['ogrn', '123456789012', 3, 'ogrn_length_not_equal'],
  ['ogrn', '1234567890128', 4, 'wrong_control_sum'],
  ['ogrnip', '312345678901230', undefined, undefined],
  ['ogrnip', '312345678901231', 4, 'wrong_control_sum'],
  ['kpp', '7701AB001', undefined, undefined],
  ['kpp', '', 1, 'kpp_empty'],
  ['kpp', '77010100', 2, 'kpp_numbers_only'],
  ['kpp', '7701ab001', 3, 'kpp_length_not_equal'],
  ['kpp', '7701AB00A', 3, 'kpp_length_not_equal'],
  ['bik', BIK, undefined, undefined],
  ['bik', '04123456', 3, 'bik_length_not_equal'],
  ['rs', RS, undefined, undefined],
  ['rs', RS.slice(1), 3, 'rs_length_not_equal'],
  ['ks', KS, undefined, undefined],
  ['ks', '', 1, 'ks_empty'],
  ['snils', '11223344595', undefined, undefined],
  ['snils', '10001899900', undefined, undefined],
  ['snils', '90006999900', undefined, undefined],
  ['snils', '11223344596', 4, 'Неправильное контрольное число'],
] as const)('%s "%s" gives code %s', (name, value, code, message) => {
  expect(checks[name](value as never)).toEqual(
    code ? { result: false, error: { code, message } } : { result: true, error: {} },
  );
});

test('one wrong digit anywhere in an account is noticed', () => {
  for (const [name, account] of [
    ['rs', RS],
    ['ks', KS],
  ] as const)
    for (const place of [...account].keys()) {
      const wrong = String((Number(account[place]) + 1) % 10);
      const typed = account.slice(0, place) + wrong + account.slice(place + 1);
      expect(checks[name](typed as never).error.code).toBe(4);
    }
});

test('without a good BIK there is nothing to check an account against', () => {
  expect(validateRs('', '04123456', getKey).error).toEqual({ code: 3, message: 'bik_length_not_equal' });
});
