/** Leaves of a typed or pasted phone number what can be dialled. */
export const makePhoneClean = (phone: string): string => phone.replace(/[\s()-]/g, '');
