import type { Ref } from 'react';
import { StyleSheet } from 'react-native';
import type { TextInputInstance } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { LineField } from '../LineField';

type CodeFieldProps = {
  ref: Ref<TextInputInstance>;
  code: string;
  isRefused: boolean;
  isChecking: boolean;
  onChange: (text: string) => void;
  onFocus: () => void;
};

/** Opens the keyboard at once. A code that was refused is typed over: the field selects it. */
export function CodeField({ code, isRefused, isChecking, onChange, ...rest }: CodeFieldProps) {
  const { text } = useLocale('the_code_from_the_sms');
  return (
    <LineField
      {...rest}
      autoFocus
      isRefused={isRefused}
      selectTextOnFocus={isRefused} // always, it would select the first digits of hasty fingers too
      editable={!isChecking}
      placeholder="––––"
      accessibilityLabel={text ?? undefined}
      value={code}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
      autoCorrect={false}
      autoCapitalize="none"
      style={[styles.field, isChecking && styles.checking]}
      onChangeText={onChange}
    />
  );
}

const LETTER_SPACING = scaleHorizontal(12);

const styles = StyleSheet.create({
  field: {
    paddingLeft: LETTER_SPACING, // as much as follows the last digit
    letterSpacing: LETTER_SPACING,
  },
  checking: { opacity: 0.5 },
});
