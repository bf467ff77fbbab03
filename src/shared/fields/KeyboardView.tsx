import type { KeyboardAvoidingViewProps } from 'react-native';

import { KeyboardAvoidingView } from '@platform/KeyboardAvoidingView';

/** Keeps its content clear of the phone's keyboard, wherever in the window it stands. */
export const KeyboardView = (props: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView {...place} {...props} />
);

/** The phone's form looks for its place itself; the browser's needs none. */
const place = { automaticOffset: true };
