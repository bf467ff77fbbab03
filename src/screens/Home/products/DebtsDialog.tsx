/*
 * Shows a modal with two ways on, the list of fines and support, and a way to close it. The parent
 * owns `visible`; each way out calls `onClose` and leaves the hiding to the parent.
 */
import { useEffect } from 'react';

import { NavigationService } from '@/navigation/NavigationService';
import { ExtendedModal } from '@/shared/ExtendedModal';
import { ProlongationErrorModal } from '@/shared/ProlongationErrorModal';
import { statusBar } from '@platform/statusBar';

type DebtsDialogProps = { visible: boolean; onClose: () => void };

/** Tells a customer who may not begin another rent where to look for the reason. */
export function DebtsDialog({ visible, onClose }: DebtsDialogProps) {
  // What `push` returns becomes the cleanup of the effect, run when the dialog is hidden or
  // unmounted.
  useEffect(() => (visible ? statusBar.push('dark') : undefined), [visible]);

  // Closes first, so that the dialog does not stay over the screen it leads to.
  function leaveTo(route: 'FineList' | 'SOS') {
    onClose();
    NavigationService.navigate(route);
  }

  return (
    <ExtendedModal visible={visible} animationType="fade" onRequestClose={onClose}>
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
