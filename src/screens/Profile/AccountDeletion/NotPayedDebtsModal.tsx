import { StepButton } from '@/shared/buttons/StepButton';
import { HandHoldingPhone } from '@/shared/pictures/HandHoldingPhone';
import { TextVelmora } from '@/shared/texts/TextVelmora';

import { DeletionPicture } from './DeletionPicture';
import { DeletionSheet } from './DeletionSheet';
import type { DeletionModalProps } from './DeletionSheet';

/** Own rents and bills keep the account. */
export const NotPayedDebtsModal = (props: DeletionModalProps) => (
  <DeletionSheet {...props}>
    <TextVelmora look="text" locale="account_removal_not_paid_debts" />
    <DeletionPicture>
      <HandHoldingPhone />
    </DeletionPicture>
    <StepButton kind="side" locale="clear" isGestureHandlerNeeded onPress={props.closeModal} />
  </DeletionSheet>
);
