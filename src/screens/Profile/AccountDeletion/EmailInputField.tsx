/*
 * Draws the email field of the first step. Text, error flag and handlers come from useEmailInput,
 * so the field itself keeps nothing.
 */
import { TextField } from '@/shared/fields/TextField';
import { useLocale } from '@packages/localisation';

import type { useEmailInput } from './useEmailInput';

type EmailInputFieldProps = ReturnType<typeof useEmailInput>;

export function EmailInputField({
  email,
  isInputEmailError,
  onEmailChanges,
  onEndEditing,
}: EmailInputFieldProps) {
  // The label and the error are passed as keys, but the placeholder as finished text, hence the
  // lookup here.
  const { getLocale } = useLocale();
  return (
    <TextField
      label="remove_email"
      placeholder={getLocale('input_email')}
      value={email}
      onChangeText={onEmailChanges}
      error={isInputEmailError && 'email_error'}
      onSubmitEditing={onEndEditing}
      keyboardType="email-address"
      autoCapitalize="none"
      autoCorrect={false}
      autoComplete="off"
      textContentType="none"
      returnKeyType="done"
    />
  );
}
