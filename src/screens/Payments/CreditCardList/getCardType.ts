/*
 * Finds the title and icon for a card by trying its number against an ordered table of beginnings.
 * Narrow beginnings must stand before broad ones: 4026 is met before the bare 4, and 6011 before
 * the row whose bare 6 would take it too.
 */
import type { PaymentSystem } from './PaymentSystemMark';

type CardType = { title: string; icon?: PaymentSystem };

/**
 * Serves both the 6011, 64 and 65 numbers and those that no row fits, an empty one included. It
 * has no icon, so the caller must do without one.
 */
const OTHER: CardType = { title: 'Some payment system' };

/** The first that fits decides. */
const TYPES: [RegExp, CardType][] = [
  [/^(4026|417500|4405|4508|4844|4913|4917)/, { title: 'Visa Electron', icon: 'visaElectron' }],
  [/^(62|88)/, { title: 'Union Pay', icon: 'unionPay' }],
  [/^(6011|64|65)/, OTHER],
  [/^(50|5[6-9]|6)/, { title: 'Maestro', icon: 'maestro' }],
  [/^4/, { title: 'Visa', icon: 'visa' }],
  [/^(5[1-5]|222[1-9]|22[3-9]|2[3-6]|27[01]|2720)/, { title: 'MasterCard', icon: 'mastercard' }],
  [/^3[47]/, { title: 'American Express', icon: 'americanExpress' }],
  [/^(30[0-5]|3095|36|38|39)/, { title: 'Diners club', icon: 'dinersClub' }],
  [/^(2131|1800|352[89]|35[3-8])/, { title: 'JCB', icon: 'jcb' }],
  [/^220[0-4]/, { title: 'MIR', icon: 'mir' }],
];

/** The payment system, told from the first digits of a card's number. */
export const getCardType = (pan: string): CardType =>
  TYPES.find(([beginning]) => beginning.test(pan))?.[1] ?? OTHER;
