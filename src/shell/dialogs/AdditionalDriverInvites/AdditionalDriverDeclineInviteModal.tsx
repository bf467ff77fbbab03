/*
 * Asks for a confirmation before an invitation is declined. The secondary button is no plain
 * cancel: it is labelled as accepting, and the caller binds it to the 'accept' step, where the
 * digits are asked for.
 */
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { useLocale } from '@packages/localisation';

import { AnswerModal } from '../AnswerModal';
import type { AnswerModalProps } from '../AnswerModal';

type AdditionalDriverDeclineInviteModalProps = AnswerModalProps & { vehicleLicense: string };

export function AdditionalDriverDeclineInviteModal({
  vehicleLicense,
  ...rest
}: AdditionalDriverDeclineInviteModalProps) {
  const { getLocale } = useLocale();
  return (
    <AnswerModal
      {...rest}
      title={getLocale('driver_invite_decline_title')}
      text={stringTemplateParser(getLocale('driver_invite_decline_confirm'), { vehicleLicense })}
      primaryButtonText="decline_additional_driver_invite"
      showSecondaryButton
      secondaryButtonText="accept_additional_driver_invite"
    />
  );
}
