import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { TextInputInstance } from 'react-native';

import { formatPhone } from '@/base/formatPhone';
import { normalisePhone } from '@/shared/normalisePhone';
import { useLocale } from '@packages/localisation';
import { afterInteractions } from '@platform/afterInteractions';

import { LineField } from '../LineField';

/** Of "+79991234567". It shows as 16 characters. */
const FULL_LENGTH = 12;

type PhoneFieldProps = {
  /** As `normalisePhone` gives it. */
  phone: string;
  onChange: (phone: string) => void;
};

/** Shows the number in groups, and opens the keyboard once the screen has come to rest. */
export function PhoneField({ phone, onChange }: PhoneFieldProps) {
  const { text: label } = useLocale('need_phone_to_continue');
  const navigation = useNavigation();
  const field = useRef<TextInputInstance>(null);
  const [correction, setCorrection] = useState<string>();
  const shown = correction ?? formatPhone(phone);

  // Hasty customers are on the next page by then, and type there.
  useEffect(
    () => afterInteractions(() => navigation.isFocused() && field.current?.focus(), 350),
    [navigation],
  );

  function change(typed: string) {
    // No `maxLength`: it would cut a pasted number before its blanks and brackets are gone.
    const nextPhone = normalisePhone(typed);
    // One more digit in the middle of a full number would push out the last one.
    if (phone.length === FULL_LENGTH && nextPhone.length > FULL_LENGTH) return;
    onChange(nextPhone.slice(0, FULL_LENGTH));
    setCorrection(isCorrection(shown, typed) ? typed : undefined);
  }

  return (
    <LineField
      ref={field}
      accessibilityLabel={label ?? undefined}
      value={shown}
      placeholder="+7 999 999 99 99"
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
      onChangeText={change}
      onBlur={() => setCorrection(undefined)}
    />
  );
}

/** One character came or went before the end. Groups stay as they are then: new ones would move the caret away. */
function isCorrection(shown: string, typed: string) {
  const [short, long] = typed.length > shown.length ? [shown, typed] : [typed, shown];
  const place = [...long].findIndex((character, index) => character !== short[index]);
  return place < short.length && long.slice(place + 1) === short.slice(place);
}
