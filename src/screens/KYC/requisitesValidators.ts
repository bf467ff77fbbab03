import { BANK_DOC_LENGTH, ORGANIZATION_DOC_LENGTH, PERSONAL_DOC_LENGTH } from '@/base/requisites';
import type { GetLocale } from '@packages/localisation';

export type RequisitesValidationResult = {
  result: boolean;
  /** Empty for a good value. The message is a ready text. */
  error: { code?: 1 | 2 | 3 | 4; message?: string };
};

export type Value = string | number | null | undefined;

/** What is wrong with a number: it is empty, holds more than digits, has another length, or a check digit differs. */
type Messages = readonly [empty: string, notDigits: string, wrongLength: string, wrongSum: string];

export const validateInn = (value: Value, getLocale: GetLocale) =>
  validateNumber(
    value,
    [ORGANIZATION_DOC_LENGTH.INN, PERSONAL_DOC_LENGTH.INN],
    getMessages('inn', getLocale),
    (digits) =>
      digits.length === ORGANIZATION_DOC_LENGTH.INN
        ? getInnControl(digits, 9) === digits[9]
        : getInnControl(digits, 10) === digits[10] && getInnControl(digits, 11) === digits[11],
  );

export const validateOgrn = (value: Value, getLocale: GetLocale) =>
  validateNumber(value, [ORGANIZATION_DOC_LENGTH.ORGN], getMessages('ogrn', getLocale), (digits) =>
    endsWithRemainder(digits, 11),
  );

export const validateOgrnip = (value: Value, getLocale: GetLocale) =>
  validateNumber(value, [PERSONAL_DOC_LENGTH.ORGN], getMessages('ogrnip', getLocale), (digits) =>
    endsWithRemainder(digits, 13),
  );

/** Its second code is for the length and its third for the form, unlike those of the numbers. */
export function validateKpp(value: Value, getLocale: GetLocale): RequisitesValidationResult {
  const text = toText(value);
  if (!text) return fail(1, getLocale('kpp_empty'));
  if (text.length !== ORGANIZATION_DOC_LENGTH.KPP) return fail(2, getLocale('kpp_numbers_only'));
  return /^[0-9]{4}[0-9A-Z]{2}[0-9]{3}$/.test(text) ? good : fail(3, getLocale('kpp_length_not_equal'));
}

export const validateBik = (value: Value, getLocale: GetLocale) =>
  validateNumber(value, [BANK_DOC_LENGTH.BIK], getMessages('bik', getLocale));

/** A payment account belongs to its bank: the end of the BIK is part of the sum. */
export function validateRs(account: Value, bik: Value, getLocale: GetLocale): RequisitesValidationResult {
  const bank = validateBik(bik, getLocale);
  if (!bank.result) return bank;
  const key = toText(bik).slice(-3);
  return validateNumber(account, [BANK_DOC_LENGTH.PAYMENT_ACCOUNT], getMessages('rs', getLocale), (digits) =>
    hasAccountSum(key, digits),
  );
}

/** The bank's own account with the central bank, whose place in the BIK is part of the sum. */
export function validateKs(account: Value, bik: Value, getLocale: GetLocale): RequisitesValidationResult {
  const bank = validateBik(bik, getLocale);
  if (!bank.result) return bank;
  const key = `0${toText(bik).slice(4, 6)}`;
  return validateNumber(
    account,
    [BANK_DOC_LENGTH.CORRESPONDENT_ACCOUNT],
    getMessages('ks', getLocale),
    (digits) => hasAccountSum(key, digits),
  );
}

/** @public The form for a prize, the only one that asks for a SNILS, looks at its length alone. */
export const validateSnils = (value: Value) =>
  validateNumber(value, [11], SNILS_MESSAGES, (digits) => {
    const sum = getWeightedSum(digits.slice(0, 9), (place) => 9 - place);
    return (sum % 101) % 100 === digits[9] * 10 + digits[10];
  });

const SNILS_MESSAGES: Messages = [
  'СНИЛС пуст',
  'СНИЛС может состоять только из цифр',
  'СНИЛС может состоять только из 11 цифр',
  'Неправильное контрольное число',
];

const good: RequisitesValidationResult = { result: true, error: {} };
const fail = (code: 1 | 2 | 3 | 4, message: string): RequisitesValidationResult => ({
  result: false,
  error: { code, message },
});

const toText = (value: unknown) =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : '';

const getMessages = (
  name: 'inn' | 'ogrn' | 'ogrnip' | 'bik' | 'rs' | 'ks',
  getLocale: GetLocale,
): Messages => [
  getLocale(`${name}_empty`),
  getLocale(`${name}_numbers_only`),
  getLocale(`${name}_length_not_equal`),
  getLocale('wrong_control_sum'),
];

function validateNumber(
  value: Value,
  lengths: readonly number[],
  [empty, notDigits, wrongLength, wrongSum]: Messages,
  isRight: (digits: number[]) => boolean = () => true,
): RequisitesValidationResult {
  const text = toText(value);
  if (!text) return fail(1, empty);
  if (/[^0-9]/.test(text)) return fail(2, notDigits);
  if (!lengths.includes(text.length)) return fail(3, wrongLength);
  return isRight([...text].map(Number)) ? good : fail(4, wrongSum);
}

const getWeightedSum = (digits: number[], getWeight: (place: number) => number) =>
  digits.reduce((sum, digit, place) => sum + digit * getWeight(place), 0);

const INN_WEIGHTS = [3, 7, 2, 4, 10, 3, 5, 9, 4, 6, 8];

/** The check digit that has to follow the first `count` digits. */
function getInnControl(digits: number[], count: number) {
  const weights = INN_WEIGHTS.slice(-count);
  return (getWeightedSum(digits.slice(0, count), (place) => weights[place]) % 11) % 10;
}

/** The last digit is that of the remainder which all others leave. */
const endsWithRemainder = (digits: number[], divisor: number) =>
  (Number(digits.slice(0, -1).join('')) % divisor) % 10 === digits.at(-1);

const ACCOUNT_WEIGHTS = [7, 1, 3];

/** The key is the part of the BIK that stands before the account in the sum. */
function hasAccountSum(key: string, digits: number[]) {
  const all = [...[...key].map(Number), ...digits];
  return getWeightedSum(all, (place) => ACCOUNT_WEIGHTS[place % 3]) % 10 === 0;
}
