import { useEffect } from 'react';

import { NavigationService } from '@/navigation/NavigationService';
import { statusBar } from '@platform/statusBar';

import { ExtendedModal } from './ExtendedModal';
import { ProlongationErrorModal } from './ProlongationErrorModal';

/** Tells a customer who may not begin another rent where to look for the reason. */
export function DebtsDialog({ onClose }: { onClose: () => void }) {
  useEffect(() => statusBar.push('dark'), []);

  function leaveTo(route: 'FineList' | 'SOS') {
    onClose();
    NavigationService.navigate(route);
  }

  return (
    <ExtendedModal visible animationType="fade" onRequestClose={onClose}>
      <ProlongationErrorModal
        title="seems_you_have_debt"
        text="you_have_debt_for_prev_session"
        showPrimaryButton
        primaryButtonText="go_to_debts"
        onPressPrimaryButton={() => leaveTo('FineList')}
        showSecondaryButton
        secondaryButtonText="call_to_support"
        onPressSecondaryButton={() => leaveTo('SOS')}
        onPressClose={onClose}
      />
    </ExtendedModal>
  );
}
