import { KeyboardAvoidingView, Platform, View } from 'react-native';
import type { KeyboardAvoidingViewProps } from 'react-native';

/** Moves its content clear of the keyboard on iOS. Android moves the whole window by itself. */
export const KeyboardView = ({ behavior, ...rest }: KeyboardAvoidingViewProps) =>
  Platform.OS === 'ios' ? <KeyboardAvoidingView behavior={behavior} {...rest} /> : <View {...rest} />;
