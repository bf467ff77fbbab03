import { useState } from 'react';

import { useOwnPhone } from '@/shared/useOwnPhone';

/** The last four digits of the customer's number, by which they confirm what can't be undone. */
export function useConfirmCodeInput() {
  const { lastDigits } = useOwnPhone();
  const [phoneNumberLastDigits, setPhoneNumberLastDigits] = useState('');
  const [isLastFourDigitIncorrect, setIsLastFourDigitIncorrect] = useState(false);

  function onDigitChanges(text: string) {
    setPhoneNumberLastDigits(text.replace(/\D/g, ''));
    setIsLastFourDigitIncorrect(false);
  }

  /** Whether they are the right ones. */
  function onEndEditing() {
    const isCorrect = phoneNumberLastDigits === lastDigits;
    setIsLastFourDigitIncorrect(!isCorrect);
    return isCorrect;
  }

  return { phoneNumberLastDigits, isLastFourDigitIncorrect, onDigitChanges, onEndEditing };
}
