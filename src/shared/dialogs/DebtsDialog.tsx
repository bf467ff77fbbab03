import { useEffect } from 'react';

import { NavigationService } from '@/navigation/NavigationService';
import { usePayOff } from '@/shared/usePayOff';
import type { LocaleKey } from '@packages/localisation';
import { statusBar } from '@platform/statusBar';

import { ExtendedModal } from './ExtendedModal';
import { ProlongationErrorModal } from './ProlongationErrorModal';

type DebtsDialogProps = {
  /** Says what has to wait until the debts are paid: another rent, when left out. */
  text?: LocaleKey;
  onClose: () => void;
};

/** Tells a customer who has to pay something first where to do it. */
export const DebtsDialog = (props: DebtsDialogProps) => (
  <ExtendedModal visible animationType="fade" onRequestClose={props.onClose}>
    <Debts {...props} />
  </ExtendedModal>
);

function Debts({ text = 'you_have_debt_for_prev_session', onClose }: DebtsDialogProps) {
  useEffect(() => statusBar.push('dark'), []);
  const { payOffText, payOff, isLooking } = usePayOff();

  const leaveBy = (leave: () => void) => () => {
    onClose();
    leave();
  };
  return (
    <ProlongationErrorModal
      title="seems_you_have_debt"
      text={text}
      showPrimaryButton
      primaryButtonText={payOffText}
      isPrimaryButtonPending={isLooking}
      onPressPrimaryButton={leaveBy(payOff)}
      showSecondaryButton
      secondaryButtonText="call_to_support"
      onPressSecondaryButton={leaveBy(() => NavigationService.navigate('SOS'))}
      onPressClose={onClose}
    />
  );
}
