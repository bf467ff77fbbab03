import { KeyboardAvoidingView, View } from 'react-native';
import type { KeyboardAvoidingViewProps } from 'react-native';

import { IS_IOS } from '@packages/scaling';

/** Moves its content clear of the keyboard on iOS. Android moves the whole window by itself. */
export const KeyboardView = ({ behavior, ...rest }: KeyboardAvoidingViewProps) =>
  IS_IOS ? <KeyboardAvoidingView behavior={behavior} {...rest} /> : <View {...rest} />;
