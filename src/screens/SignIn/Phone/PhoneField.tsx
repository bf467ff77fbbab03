import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInputInstance } from 'react-native';

import { formatPhone } from '@/base/formatPhone';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { isMobileNumber } from '@/shared/isMobileNumber';
import { normalisePhone } from '@/shared/normalisePhone';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { afterInteractions } from '@platform/afterInteractions';

import { LineField } from '../LineField';

/** Of "+79991234567". It shows as 16 characters. */
const FULL_LENGTH = 12;

type PhoneFieldProps = {
  /** As `normalisePhone` gives it. */
  phone: string;
  onChange: (phone: string) => void;
};

/**
 * Shows the number in groups, and opens the keyboard once the screen has come to rest. Says which numbers it takes as
 * soon as another one is being typed, and of an unfinished one when the customer turns to something else.
 */
export function PhoneField({ phone, onChange }: PhoneFieldProps) {
  const { text: label } = useLocale('need_phone_to_continue');
  const navigation = useNavigation();
  const field = useRef<TextInputInstance>(null);
  const [correction, setCorrection] = useState<string>();
  const shown = correction ?? formatPhone(phone);
  const [isTyping, setIsTyping] = useState(false);
  const isRefused = phone !== '' && !isMobileNumber(phone) && !(isTyping && mayBecomeMobile(phone));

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
    <>
      <LineField
        ref={field}
        accessibilityLabel={label ?? undefined}
        isRefused={isRefused}
        value={shown}
        placeholder="+7 999 999 99 99"
        keyboardType="phone-pad"
        autoComplete="tel"
        textContentType="telephoneNumber"
        onChangeText={change}
        onFocus={() => setIsTyping(true)}
        onBlur={() => {
          setIsTyping(false);
          setCorrection(undefined);
        }}
      />
      <View style={styles.problem}>
        {isRefused && (
          <TextVelmora
            look="caption"
            aria-live="polite"
            locale="phone_not_validated"
            color={APP_COLORS.GUARDSMAN_RED}
            position="center"
          />
        )}
      </View>
    </>
  );
}

/** Of an unfinished number. An 8 in place of the country's code goes once a 9 follows it. */
const mayBecomeMobile = (phone: string) => /^\+(7(8|9\d*)?)?$/.test(phone);

/** One character came or went before the end. Groups stay as they are then: new ones would move the caret away. */
function isCorrection(shown: string, typed: string) {
  const [short, long] = typed.length > shown.length ? [shown, typed] : [typed, shown];
  const place = [...long].findIndex((character, index) => character !== short[index]);
  return place < short.length && long.slice(place + 1) === short.slice(place);
}

// Its place stays free: the box below is often what the customer turns to, and must not move under the finger.
const styles = StyleSheet.create({
  problem: { minHeight: scaleHorizontal(16), marginTop: scaleHorizontal(4) },
});
