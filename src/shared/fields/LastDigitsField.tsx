/*
 * Wraps `TextField` for a check against the number from `useOwnPhone`. The caller owns the value:
 * typed text loses all but its digits, goes out through `onChangeText` and comes back as `value`.
 * The verdict shows only as colour and is not reported.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { useOwnPhone } from '@/shared/useOwnPhone';
import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

import { TextField } from './TextField';

type LastDigitsFieldProps = {
  /** The question that the digits answer. */
  accessibilityLabel: string;
  value: string;
  onChangeText: (digits: string) => void;
  editable?: boolean;
};

/** Takes the last four digits of the customer's own number. Four wrong ones are red. */
export function LastDigitsField({ onChangeText, ...rest }: LastDigitsFieldProps) {
  const { lastDigits } = useOwnPhone();
  // Shorter input is not judged, so 123 stays plain and the fourth digit brings the comparison.
  // Strings are compared, so leading zeros count.
  const isWrong = rest.value.length === 4 && rest.value !== lastDigits;
  return (
    <TextField
      {...rest}
      autoComplete="off"
      textContentType="none"
      keyboardType="phone-pad"
      returnKeyType="done"
      maxLength={4}
      placeholder="9999"
      placeholderTextColor={APP_COLORS.GREY_2}
      onChangeText={(typed) => onChangeText(typed.replace(/\D/g, ''))}
      style={[styles.input, isWrong && styles.wrong]}
    />
  );
}

/**
 * Only the bottom border has a width, so `wrong` reddens that line and the digits.
 */
const styles = StyleSheet.create({
  input: {
    height: 'auto',
    marginTop: scaleHorizontal(10),
    paddingHorizontal: 0,
    paddingBottom: scaleHorizontal(7),
    borderWidth: 0,
    borderBottomWidth: scaleHorizontal(1),
    borderRadius: 0,
    fontSize: scaleFontSize(18),
  },
  wrong: { borderColor: APP_COLORS.GUARDSMAN_RED, color: APP_COLORS.GUARDSMAN_RED },
});
