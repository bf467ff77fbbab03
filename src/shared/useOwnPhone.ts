import { selectProfilePhoneNumber } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { maskPhoneNumber } from './maskPhoneNumber';

/** The customer's number as it may be shown, and its end, with which they confirm that it is them. */
export function useOwnPhone() {
  const number = useAppSelector(selectProfilePhoneNumber);
  if (!number) return { maskedPhone: '', lastDigits: null };
  const phone = `+${number}`;
  return { maskedPhone: maskPhoneNumber(phone), lastDigits: phone.slice(-4) };
}
