import { formatPhone } from '@/base/formatPhone';
import { NBSP } from '@/base/NBSP';

/** "+79000000015" becomes "+7 900 000 ** **", which never parts at the end of a line. */
export const maskPhoneNumber = (number: string): string =>
  `${formatPhone(number).slice(0, -6)} ** **`.replaceAll(' ', NBSP);
