/*
 * A centred text button that passes its press on to `onForgotPassword`. The caller's styles come
 * after its own and therefore win.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { scaleFontSize, scaleVertical } from '@packages/scaling';

import { APP_COLORS } from './APP_COLORS';

export type ForgotPasswordProps = {
  forgotPasswordTitle?: string;
  onForgotPassword?: () => void;
  forgotPasswordTitleStyle?: StyleProp<TextStyle>;
  forgotPasswordContainerStyle?: StyleProp<ViewStyle>;
};

/**
 * The default title replaces `undefined`, so `PinCode` can pass its optional prop straight on.
 * Without a handler the button is still drawn, but a press does nothing.
 */
export const ForgotPassword = ({
  forgotPasswordTitle = ' Забыли код?',
  onForgotPassword,
  forgotPasswordTitleStyle,
  forgotPasswordContainerStyle,
}: ForgotPasswordProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.75}
    style={[styles.area, forgotPasswordContainerStyle]}
    onPress={onForgotPassword}
  >
    <Text style={[styles.title, forgotPasswordTitleStyle]}>{forgotPasswordTitle}</Text>
  </TouchableOpacity>
);

/**
 * The minimum height gives the finger more room than the small text would.
 */
const styles = StyleSheet.create({
  area: { alignSelf: 'center', justifyContent: 'center', minHeight: scaleVertical(44) },
  title: { fontSize: scaleFontSize(14), color: APP_COLORS.MAIN_TEXT },
});
