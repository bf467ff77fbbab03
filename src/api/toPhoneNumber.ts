/** The digits of a typed phone number as the backend takes them; `null` for a text that is none. */
export function toPhoneNumber(phone: string): number | null {
  const digits = phone.replace(/\D/g, '');
  return digits && !/\p{L}/u.test(phone) ? Number(digits) : null;
}
