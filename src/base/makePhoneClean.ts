/** @public Leaves of a typed or pasted phone number what can be dialled. Forms use `normalisePhone`. */
export const makePhoneClean = (phone: string): string => phone.replace(/[\s()-]/g, '');
