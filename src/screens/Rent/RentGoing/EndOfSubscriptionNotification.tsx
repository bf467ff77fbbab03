/*
 * Asks for the last confirmation and tells what follows: the refund with its sum, or just that
 * finishing comes next. It holds no state, and the owner gets the decision through two callbacks.
 */
import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';

type EndOfSubscriptionNotificationProps = {
  /** In rubles, when something is paid back. */
  refundTotalSum?: number | null;
  continuationsEnding: () => void;
  modalClose: () => void;
};

/** The last question before a rent is finished. */
export function EndOfSubscriptionNotification({
  refundTotalSum,
  continuationsEnding,
  modalClose,
}: EndOfSubscriptionNotificationProps) {
  const { getLocale } = useLocale();

  // The finish is started first and the dialog closed in the same press, without waiting for a
  // result. The owner must therefore bear a close right after the start.
  function onFinishSubscribeButtonPressed() {
    continuationsEnding();
    modalClose();
  }

  // A refund of 0, null or undefined gets the plain text. Blanks within the sum become
  // non-breaking, so the number isn't split between two lines.
  return (
    <DialogCard
      title="attention"
      buttons={
        <>
          <StepButton
            kind="side"
            locale="to_complete_the_subscription"
            onPress={onFinishSubscribeButtonPressed}
          />
          <StepButton kind="out" locale="to_extend_the_subscription" onPress={modalClose} />
        </>
      }
    >
      <TextVelmora look="text">
        {refundTotalSum
          ? getLocale('fine_alert_body_vavova_refund_first') +
            numberWithSpace(refundTotalSum).replaceAll(' ', NBSP) +
            getLocale('fine_alert_body_vavova_refund_second')
          : getLocale('finish_comes_next')}
      </TextVelmora>
    </DialogCard>
  );
}
