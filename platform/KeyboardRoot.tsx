import type { ReactNode } from 'react';
import { KeyboardProvider } from 'react-native-keyboard-controller';

/** Stands once at the root of the application: `KeyboardAvoidingView` follows the keyboard through it. */
export const KeyboardRoot = ({ children }: { children: ReactNode }) => (
  // The keyboard is not made ready before the first screen, which has no field.
  <KeyboardProvider preload={false}>{children}</KeyboardProvider>
);
