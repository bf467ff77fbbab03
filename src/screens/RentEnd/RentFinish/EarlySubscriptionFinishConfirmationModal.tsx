/*
 * Asks whether a subscription should really end early, and passes the answer to one of two
 * callbacks. It keeps no state of its own.
 */
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';

type EarlySubscriptionFinishConfirmationModalProps = {
  /**
   * A yes does not close the dialog by itself, so this callback has to see to that too.
   */
  onFinishSubscriptionPress: () => void;
  modalClose: () => void;
};

/** Stands in a `ModalWindowFrame`. */
export const EarlySubscriptionFinishConfirmationModal = ({
  onFinishSubscriptionPress,
  modalClose,
}: EarlySubscriptionFinishConfirmationModalProps) => (
  <DialogCard
    title="are_you_sure_to_finish_subscription"
    buttons={
      <>
        <StepButton kind="side" locale="yes_finish" onPress={onFinishSubscriptionPress} />
        <StepButton kind="out" locale="no_cancel" onPress={modalClose} />
      </>
    }
  />
);
