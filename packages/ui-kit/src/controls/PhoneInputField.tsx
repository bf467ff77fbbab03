/*
 * Shows a centred phone field that keeps its own text. It is uncontrolled: phoneNumber goes in as
 * defaultValue, and edits leave through onChangeText as typed, with no formatting or check of the
 * digits.
 */
import { StyleSheet, TextInput, View } from 'react-native';

import { useLocale } from '@packages/localisation';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { scaleVerticalUIKit } from '../scaling';

type PhoneInputFieldProps = {
  /** The text to begin with. */
  phoneNumber?: string;
  onChangeText: (text: string) => void;
  editable?: boolean;
  testIdPrefix?: string;
};

/**
 * Its length is also the limit of the input, 16 characters with the plus and the spaces. The same
 * number typed without spaces takes 12 and fits; a different example would move the limit.
 */
const PLACEHOLDER = '+7 999 999 99 99';

export function PhoneInputField({
  phoneNumber,
  onChangeText,
  editable = true,
  testIdPrefix = '',
}: PhoneInputFieldProps) {
  const { getLocale } = useLocale();
  // The prefix is joined without a separator, so "LOGIN_" gives "LOGIN_PHONE_INPUT". The container
  // and the input both carry the result.
  const testID = `${testIdPrefix}PHONE_INPUT`;
  return (
    <View testID={testID} style={styles.container}>
      <TextInput
        testID={testID}
        accessibilityLabel={getLocale('phone_number')}
        defaultValue={phoneNumber}
        editable={editable}
        maxLength={PLACEHOLDER.length}
        placeholder={PLACEHOLDER}
        placeholderTextColor="rgba(55, 60, 67, 0.2)"
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
        autoComplete="tel"
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        style={styles.input}
        onChangeText={onChangeText}
      />
    </View>
  );
}

/**
 * The input's sizes are not scaled, so maxWidth is what keeps it inside a parent narrower than
 * 295.
 */
const styles = StyleSheet.create({
  container: {
    alignItems: 'center',
    width: '100%',
    paddingTop: scaleVerticalUIKit(8),
    paddingBottom: 20,
  },
  input: {
    width: 295,
    maxWidth: '100%',
    borderWidth: 1,
    borderColor: '#9CD3F0',
    borderRadius: 10,
    paddingVertical: 19,
    fontFamily: APP_FONTS.VELMORA_SANS_TEXT_REGULAR,
    fontSize: 22,
    textAlign: 'center',
    color: APP_COLORS.UI_BLACK,
  },
});
