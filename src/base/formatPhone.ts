import { AsYouType } from 'libphonenumber-js';

/** Groups the digits of a Russian phone number, also of one still being typed: "+7 999 123 45 67". */
export const formatPhone = (phone: string): string => new AsYouType('RU').input(phone);
