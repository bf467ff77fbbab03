import { formatPhone } from '@/base/formatPhone';
import { NBSP } from '@/base/NBSP';
import { selectProfilePhoneNumber } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** The customer's number as it may be shown, and its end, with which they confirm that it is them. */
export function useOwnPhone() {
  const number = useAppSelector(selectProfilePhoneNumber);
  if (!number) return { maskedPhone: '', lastDigits: null };
  const phone = `+${number}`;
  return { maskedPhone: mask(phone), lastDigits: phone.slice(-4) };
}

/** "+79000000015" becomes "+7 900 000 ** **", which never parts at the end of a line. */
const mask = (phone: string) => `${formatPhone(phone).slice(0, -6)} ** **`.replaceAll(' ', NBSP);
