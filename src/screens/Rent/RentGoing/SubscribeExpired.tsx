import { StepButton } from '@/shared/buttons/StepButton';
import { DialogCard } from '@/shared/dialogs/DialogCard';

/** The next month of a monthly rent is not paid. */
export const SubscribeExpired = ({ modalClose }: { modalClose: () => void }) => (
  <DialogCard
    title="period_not_payed"
    text="next_period_not_payed"
    buttons={<StepButton kind="side" locale="clear" onPress={modalClose} />}
  />
);
