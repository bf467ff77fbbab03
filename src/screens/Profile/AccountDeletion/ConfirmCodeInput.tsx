/*
 * Draws a field of at most four characters from what useConfirmCodeInput returns, passing the
 * hook's values on under the prop names of TextField. It keeps no state. The remaining props are
 * spread first, so those written out here win.
 */
import { TextField } from '@/shared/fields/TextField';

import type { useConfirmCodeInput } from './useConfirmCodeInput';

type ConfirmCodeInputProps = ReturnType<typeof useConfirmCodeInput> & {
  /** The question that the digits answer. */
  accessibilityLabel: string;
  editable: boolean;
};

export const ConfirmCodeInput = ({
  phoneNumberLastDigits,
  isLastFourDigitIncorrect,
  onDigitChanges,
  onEndEditing,
  ...rest
}: ConfirmCodeInputProps) => (
  <TextField
    {...rest}
    placeholder="0000"
    maxLength={4}
    value={phoneNumberLastDigits}
    onChangeText={onDigitChanges}
    error={isLastFourDigitIncorrect && 'verification_code_not_correct'}
    onSubmitEditing={onEndEditing}
    keyboardType="phone-pad"
    autoComplete="off"
    textContentType="none"
    returnKeyType="done"
  />
);
