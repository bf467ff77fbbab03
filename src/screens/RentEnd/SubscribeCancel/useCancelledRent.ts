import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { cancelMessage } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { endSessionPayment, isUCSResult } from '@/api/payments';
import { endSessionDebt } from '@/api/rentEnd';
import { TYPES_OF_PAYMENT } from '@/base/payments';
import type { RouteParams } from '@/base/ScreenProps';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';
import { tellFailure } from '@/shared/tellFailure';
import { useAction } from '@/shared/useAction';
import { useOnReturn } from '@/shared/useOnReturn';
import { forgetRent } from '@/store/profile/forgetRent';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';

/** Tells the service why, and finds out whether the fine has still to be paid. */
export function useCancelledRent(params: RouteParams['SubscribeCancel']) {
  const { sessionID, fine } = params;
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const [outcome, setOutcome] = useState<'settled' | 'unpaid' | 'unknown'>();

  /** No answer as long as the service can't be asked. */
  async function findWhetherPaid() {
    const unpaid = await endSessionDebt();
    return isGoodAnswer(unpaid)
      ? { isPaid: unpaid.every(({ session_id }) => session_id !== sessionID) }
      : undefined;
  }

  /** The order of what has to be paid, nothing in place of it when nothing has, or no answer. */
  async function findOrder(reason?: string, description = '') {
    // Only the service is curious: nobody waits for its answer.
    if (reason) void cancelMessage(sessionID, reason, description);

    const order = await endSessionPayment(sessionID);
    if (isUCSResult(order)) return { order };
    const isOver = !fine || (await findWhetherPaid())?.isPaid;
    return isOver ? { order: undefined } : undefined;
  }

  const { run: settle, isRunning } = useAction(findOrder, {
    onDone({ order }) {
      if (!order) return setOutcome('settled');
      // Whoever has gone on to another screen meanwhile is not called away from there.
      if (!navigation.isFocused()) return;
      // Whoever comes back from the payment finds the fine, and neither the booking nor the question.
      NavigationService.reset('SubscribeCancel', { ...params, isDebt: true }, [
        NavigationService.makeResetRouteItem('PaymentNew', {
          order,
          typeOfPay: TYPES_OF_PAYMENT.DEBT_CANCEL_RENT,
        }),
      ]);
    },
    onFailed() {
      setOutcome(fine ? 'unpaid' : 'settled');
      // What the page says of it may be out of sight.
      if (fine) void tellFailure(getLocale);
    },
  });

  // The page of the payment may have been left before it told the outcome.
  const { run: lookAgain, isRunning: isLooking } = useAction(findWhetherPaid, {
    onDone: ({ isPaid }) => setOutcome(isPaid ? 'settled' : undefined),
    onFailed: () => setOutcome('unknown'),
  });
  useOnReturn((to) => {
    if (fine && to === 'screen') void lookAgain();
  });

  function leave() {
    dispatch(forgetRent());
    navigationResetToHome();
  }

  return { settle, isRunning: isRunning || isLooking, outcome, leave };
}
