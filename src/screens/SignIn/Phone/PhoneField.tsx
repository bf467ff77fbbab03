import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TextInputInstance } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { usePhoneInput } from '@/shared/usePhoneInput';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { afterInteractions } from '@platform/afterInteractions';

import { LineField } from '../LineField';

type PhoneFieldProps = {
  /** As `normalisePhone` gives it. */
  phone: string;
  onChange: (phone: string) => void;
};

/** Opens the keyboard once the screen has come to rest, and says which numbers it takes. */
export function PhoneField({ phone, onChange }: PhoneFieldProps) {
  const { text: label } = useLocale('need_phone_to_continue');
  const navigation = useNavigation();
  const field = useRef<TextInputInstance>(null);
  const { inputProps, isRefused } = usePhoneInput(phone, onChange);

  // Hasty customers are on the next page by then, and type there.
  useEffect(
    () => afterInteractions(() => navigation.isFocused() && field.current?.focus(), 350),
    [navigation],
  );

  return (
    <>
      <LineField
        {...inputProps}
        ref={field}
        accessibilityLabel={label ?? undefined}
        isRefused={isRefused}
        autoComplete="tel"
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

// Its place stays free: the box below is often what the customer turns to, and must not move under the finger.
const styles = StyleSheet.create({
  problem: { minHeight: scaleHorizontal(16), marginTop: scaleHorizontal(4) },
});
