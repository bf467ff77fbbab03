/*
 * Puts the first question of an invitation, naming who invites and to which car. Neither button
 * sends an answer: the caller uses both to move on to the matching confirmation.
 */
import type { AdditionalDriverInvite } from '@/api/drivers';
import { getShortUserName } from '@/base/getShortUserName';
import { stringTemplateParser } from '@/base/stringTemplateParser';
import { useLocale } from '@packages/localisation';

import { AnswerModal } from '../AnswerModal';
import type { AnswerModalProps } from '../AnswerModal';

type AdditionalDriverRequestModalProps = AnswerModalProps & {
  tenant: AdditionalDriverInvite['tenant'];
  vehicleLicense: string;
};

export function AdditionalDriverRequestModal({
  tenant,
  vehicleLicense,
  ...rest
}: AdditionalDriverRequestModalProps) {
  const { getLocale } = useLocale();
  // The surname is cut to its initial, so дарья Kim becomes "Дарья K."; without a surname the
  // first name stands alone.
  const tenantName = getShortUserName(tenant);
  return (
    <AnswerModal
      {...rest}
      title={getLocale('driver_invite_title')}
      text={stringTemplateParser(getLocale('driver_invite_text'), { tenantName, vehicleLicense })}
      primaryButtonText="confirm"
      showSecondaryButton
      secondaryButtonText="decline"
    />
  );
}
