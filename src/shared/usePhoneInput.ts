import { useState } from 'react';

import { formatPhone } from '@/base/formatPhone';

import { isMobileNumber } from './isMobileNumber';
import { normalisePhone } from './normalisePhone';

/** Of "+79991234567". It shows as 16 characters. */
const FULL_LENGTH = 12;

/**
 * For a field that takes a Russian mobile number, shown in groups; `phone` is as `normalisePhone` gives it. `isRefused`
 * is set as soon as another number is being typed, and for an unfinished one when the customer turns to something else.
 */
export function usePhoneInput(phone: string, onChange: (phone: string) => void) {
  const [correction, setCorrection] = useState<string>();
  const [isTyping, setIsTyping] = useState(false);
  const value = correction ?? formatPhone(phone);

  function onChangeText(typed: string) {
    // No `maxLength`: it would cut a pasted number before its blanks and brackets are gone.
    const nextPhone = normalisePhone(typed);
    // One more digit in the middle of a full number would push out the last one.
    if (phone.length === FULL_LENGTH && nextPhone.length > FULL_LENGTH) return;
    onChange(nextPhone.slice(0, FULL_LENGTH));
    setCorrection(isCorrection(value, typed) ? typed : undefined);
  }

  const inputProps = {
    value,
    placeholder: '+7 999 999 99 99',
    keyboardType: 'phone-pad',
    textContentType: 'telephoneNumber',
    onChangeText,
    onFocus: () => setIsTyping(true),
    onBlur() {
      setIsTyping(false);
      setCorrection(undefined);
    },
  } as const;
  const isRefused = phone !== '' && !isMobileNumber(phone) && !(isTyping && mayBecomeMobile(phone));
  return { inputProps, isRefused };
}

/** Of an unfinished number. An 8 in place of the country's code goes once a 9 follows it. */
const mayBecomeMobile = (phone: string) => /^\+(7(8|9\d*)?)?$/.test(phone);

/** One character came or went before the end. Groups stay as they are then: new ones would move the caret away. */
function isCorrection(shown: string, typed: string) {
  const [short, long] = typed.length > shown.length ? [shown, typed] : [typed, shown];
  const place = [...long].findIndex((character, index) => character !== short[index]);
  return place < short.length && long.slice(place + 1) === short.slice(place);
}
