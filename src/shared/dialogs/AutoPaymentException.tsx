import { StepButton } from '@/shared/buttons/StepButton';

import { DialogCard } from './DialogCard';

/** A payment is already on its way: `<ModalWindowFrame modalWindow={<AutoPaymentException …/>}>`. */
export const AutoPaymentException = ({ modalClose }: { modalClose: () => void }) => (
  <DialogCard
    title="auto_payment_heading"
    text="auto_payment_body"
    buttons={<StepButton kind="side" locale="auto_payment_ok" onPress={modalClose} />}
  />
);
