/*
 * Asks for a small proof before accepting: the text shows the customer's number in masked form,
 * and the primary button stays disabled until the typed digits equal the last ones. The digits are
 * kept by the caller, which passes both the value and its setter.
 */
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { LastDigitsField } from '@/shared/fields/LastDigitsField';
import { useOwnPhone } from '@/shared/useOwnPhone';
import { useLocale } from '@packages/localisation';

import { AnswerModal } from '../AnswerModal';
import type { AnswerModalProps } from '../AnswerModal';

type AdditionalDriverAcceptInviteModalProps = AnswerModalProps & {
  confirmUserPhoneNumber: string;
  setConfirmUserPhoneNumber: (digits: string) => void;
};

/** Whoever accepts knows the last digits of their own number. */
export function AdditionalDriverAcceptInviteModal({
  confirmUserPhoneNumber,
  setConfirmUserPhoneNumber,
  ...rest
}: AdditionalDriverAcceptInviteModalProps) {
  const { getLocale } = useLocale();
  // The comparison is exact and between strings. For 79001234567 the text shows +7 900 123 ** **,
  // and 4567 enables the button, while 456 and 4568 don't.
  const { maskedPhone, lastDigits } = useOwnPhone();
  const text = stringTemplateParser(getLocale('driver_invite_accept_confirm'), { userPhone: maskedPhone });
  return (
    <AnswerModal
      {...rest}
      withKeyboard
      title={getLocale('driver_invite_accept_title')}
      text={text}
      primaryButtonText="confirm_request"
      primaryButtonDisabled={confirmUserPhoneNumber !== lastDigits}
      showSecondaryButton
      secondaryButtonText="no_cancel"
    >
      <LastDigitsField
        accessibilityLabel={text}
        editable={!rest.pending}
        value={confirmUserPhoneNumber}
        onChangeText={setConfirmUserPhoneNumber}
      />
    </AnswerModal>
  );
}
