/*
 * Draws the row that starts finishing a rent and the one modal in which its notices appear. The
 * steps themselves are run by useFinish: a press starts them, a notice may come back, and the
 * customer's answer is handed to the hook again. The row keeps no state of its own, so what is on
 * the screen follows from the hook's notice and isRunning.
 */
import Flag from 'lucide-react-native/icons/flag';

import type { Driving } from '@/api/driving';
import { ModalWindowFrame } from '@/shared/dialogs/ModalWindowFrame';

import { ChangeTariffNotification } from './ChangeTariffNotification';
import { EarlySubscriptionFinishNotice } from './EarlySubscriptionFinishNotice';
import { EndOfSubscriptionNotification } from './EndOfSubscriptionNotification';
import type { FinishNotice } from './finishSteps';
import { RentRow } from './RentRow';
import { useFinish } from './useFinish';

type FinishRowProps = { driving: Driving; dealerTimezone: number };

/** "Finish the subscription", and the notices on the way there. */
export function FinishRow({ driving, dealerTimezone }: FinishRowProps) {
  // The notice decides both whether the modal is visible and what it contains, so clearing it does
  // away with the two together.
  const { notice, isRunning, onSubscribeFinishButtonPress, closeNotice, finishAfterNotice } = useFinish(
    driving,
    dealerTimezone,
  );
  return (
    <>
      <RentRow
        icon={Flag}
        locale="to_complete_the_subscription"
        info="park_in_dc"
        pending={isRunning}
        onPress={onSubscribeFinishButtonPress}
      />
      <ModalWindowFrame
        visibleState={Boolean(notice)}
        modalWindow={
          notice && (
            <Notice
              notice={notice}
              typeOrder={driving.type_order}
              onFinish={finishAfterNotice}
              onClose={closeNotice}
            />
          )
        }
        modalClose={closeNotice}
      />
    </>
  );
}

type NoticeProps = { notice: FinishNotice; typeOrder: string; onFinish: () => void; onClose: () => void };

/**
 * Gives each notice the same two answers under the prop names its dialog expects. A new kind of
 * FinishNotice needs a case here, or the modal would open with nothing in it.
 */
function Notice({ notice, typeOrder, onFinish, onClose }: NoticeProps) {
  switch (notice.name) {
    case 'earlyFinish':
      return (
        <EarlySubscriptionFinishNotice
          earlyTerminationPreliminaryPrice={notice.price}
          onFinishSubscriptionPress={onFinish}
          modalClose={onClose}
        />
      );
    case 'changeOfTariff':
      return (
        <ChangeTariffNotification
          data={notice.bill}
          typeOrder={typeOrder}
          continuationsEnding={onFinish}
          modalClose={onClose}
        />
      );
    // This dialog calls onFinish and then onClose in one press, while the early notice calls
    // onFinish alone. Both ways have to work for the hook.
    case 'endOfSubscription':
      return (
        <EndOfSubscriptionNotification
          refundTotalSum={notice.refund}
          continuationsEnding={onFinish}
          modalClose={onClose}
        />
      );
  }
}
