/** Whether a normalised number can get the call with the code. */
export const isMobileNumber = (phone: string): boolean => /^\+79\d{9}$/.test(phone);
