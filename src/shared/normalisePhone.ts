/**
 * What the phone field keeps of a typed, pasted or filled-in text: "+79991234567" for a Russian mobile number
 * written in any way. Everything else keeps its digits and never becomes valid.
 */
export function normalisePhone(text: string): string {
  const phone = text.replace(/[^\d+]/g, '');
  if (/^(\+?7)+$/.test(phone)) return '+7';
  // A mobile number begins with 9. What stands before it is the country's code, pasted behind the one already
  // there perhaps, or the 8 that is dialled within the country.
  return phone.replace(/^(\+7)*[78]?(?=9)/, '+7').replace(/^8/, '+78');
}
