import { useEffect } from 'react';

import { endSessionDebt } from '@/api/rentEnd';
import { NavigationService } from '@/navigation/NavigationService';
import { openBill } from '@/session/openBill';
import { useAnswer } from '@/shared/useAnswer';
import { statusBar } from '@platform/statusBar';

import { ExtendedModal } from './ExtendedModal';
import { ProlongationErrorModal } from './ProlongationErrorModal';

/** Tells a customer who may not begin another rent where to look for the reason. */
export function DebtsDialog({ onClose }: { onClose: () => void }) {
  useEffect(() => statusBar.push('dark'), []);
  const { answer: [bill] = [] } = useAnswer(endSessionDebt, []);

  function leaveTo(route: 'FineList' | 'SOS') {
    onClose();
    NavigationService.navigate(route);
  }

  /** The bill of an ended rent stands in no list. */
  function payOff() {
    if (bill && openBill(bill)) onClose();
    else leaveTo('FineList');
  }

  return (
    <ExtendedModal visible animationType="fade" onRequestClose={onClose}>
      <ProlongationErrorModal
        title="seems_you_have_debt"
        text="you_have_debt_for_prev_session"
        showPrimaryButton
        primaryButtonText={bill ? 'to_pay' : 'go_to_debts'}
        onPressPrimaryButton={payOff}
        showSecondaryButton
        secondaryButtonText="call_to_support"
        onPressSecondaryButton={() => leaveTo('SOS')}
        onPressClose={onClose}
      />
    </ExtendedModal>
  );
}
