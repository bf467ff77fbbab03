/*
 * Asks for confirmation before a subscription is ended early, and shows the sum to be withheld
 * only when there is one: 0, null and undefined leave out both the sum and its caption. It keeps
 * no state. Each button calls back to the owner, one to go on with finishing, the other to close
 * the notice.
 */
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';
import { Price } from '@/shared/texts/Price';
import { TextVelmora } from '@/shared/texts/TextVelmora';

type EarlySubscriptionFinishNoticeProps = {
  /** What will be withheld, when it is known. */
  earlyTerminationPreliminaryPrice?: number | null;
  /**
   * The notice doesn't close itself after this call, so the owner has to replace or remove it.
   */
  onFinishSubscriptionPress: () => void;
  modalClose: () => void;
};

/** A month or more is left: finishing now costs money. */
export const EarlySubscriptionFinishNotice = ({
  earlyTerminationPreliminaryPrice,
  onFinishSubscriptionPress,
  modalClose,
}: EarlySubscriptionFinishNoticeProps) => (
  <DialogCard
    title="notification"
    text="early_subscription_finish_notice"
    buttons={
      <>
        <StepButton kind="side" locale="to_complete_the_subscription" onPress={onFinishSubscriptionPress} />
        <StepButton kind="out" locale="to_extend_the_subscription" onPress={modalClose} />
      </>
    }
  >
    {Boolean(earlyTerminationPreliminaryPrice) && (
      <>
        <TextVelmora look="text" locale="early_subscription_finish_notice_calculation" />
        <Price sum={earlyTerminationPreliminaryPrice!} color={APP_COLORS.VELMORA_BLUE} position="center" />
      </>
    )}
  </DialogCard>
);
