import type { KeyboardAvoidingViewProps } from 'react-native';

import { KeyboardAvoidingView } from '@platform/KeyboardAvoidingView';

/**
 * Keeps its content clear of the phone's keyboard. `keyboardVerticalOffset` is the height of what stands above it: the
 * screen's header, for one.
 */
export const KeyboardView = (props: KeyboardAvoidingViewProps) => <KeyboardAvoidingView {...props} />;
