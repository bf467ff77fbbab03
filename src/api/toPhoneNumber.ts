/** The digits of a typed phone number as the backend takes them; `null` for a text that is none. */
export function toPhoneNumber(phone: string): number | null {
  const digits = phone.replace(/\D/g, '');
  return digits && !/[a-zа-яё]/i.test(phone) ? Number(digits) : null;
}
