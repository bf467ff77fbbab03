/** Puts the digits of a typed text into a mask: "999-999" makes "123-4" of "1234". */
export function maskDigits(typed: string, mask: string): string {
  const digits = typed.replace(/\D/g, '');
  let masked = '';
  let used = 0;
  for (const sign of mask) {
    if (used === digits.length) break;
    masked += sign === '9' ? digits[used++] : sign;
  }
  return masked;
}
