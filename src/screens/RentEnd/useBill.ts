import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useStore } from 'react-redux';

import type { Answer } from '@/api/answers';
import { getRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { endSessionPayment } from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import { endSession, endSessionDebt } from '@/api/rentEnd';
import type { DailyBill } from '@/api/rentEnd';
import type { VehicleId } from '@/api/VehicleId';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { forgetRent } from '@/store/profile/forgetRent';
import type { AppDispatch, RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { toast } from '@platform/toast';

export type RentBill = Pick<DailyBill, 'session_id' | 'total_price' | 'total_refund'>;

/** Either the sum is another one by now, or it has to be paid, or nothing is left to do. */
type Outcome = { isChanged: true } | { order: UCSResult } | { isOver: true };

const ALREADY_ENDED = 400;

/**
 * The bill of the rent in hand, and what its button does: it ends the rent, once, and leads on to the payment.
 * `leftBill` is what a rent has left behind that has ended before.
 */
export function useBill<Bill extends RentBill>(
  getBill: (vehicleID: VehicleId) => Promise<Answer<Bill>>,
  leftBill?: Bill,
) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const { getState } = useStore<RootState>();
  const [vehicleID] = useState(() => {
    const { profile } = getState();
    // What is left may be of another rent than the one in hand, and then its car is unknown.
    return leftBill && leftBill.session_id !== profile.sessionID ? '' : profile.vehicleID;
  });
  const endedBill = useRef(leftBill);
  // The bill with which the end of the rent was asked for, as long as no answer has come.
  const sentBill = useRef<Bill>(undefined);
  const [news, setNews] = useState<LocaleKey>();

  async function askForBill(): Promise<Answer<Bill>> {
    if (!endedBill.current) {
      const answer = await getBill(vehicleID);
      if (!sentBill.current || !isAlreadyEnded(answer)) return answer;
      endedBill.current = sentBill.current;
    }
    const ended = endedBill.current;
    const bills = await endSessionDebt();
    if (!ended || !isGoodAnswer(bills)) return ended;
    const unpaid = bills.find(({ session_id }) => session_id === ended.session_id);
    return { ...ended, total_price: unpaid ? (unpaid.total_price ?? ended.total_price) : 0 };
  }

  const { answer, reload, ...loading } = useAnswer(askForBill, [getBill, vehicleID]);
  const bill = answer as Bill | undefined;
  useOnReturn(reload);

  /** A store action, so that the store learns of the end even when the customer has left the bill. */
  async function settle(dispatchInTime: AppDispatch): Promise<Answer<Outcome>> {
    const now = await askForBill();
    if (!isGoodAnswer(now)) return undefined;
    const current = now as Bill;
    if (current.total_price !== bill?.total_price || current.total_refund !== bill.total_refund)
      return { isChanged: true };

    if (!endedBill.current) {
      sentBill.current = current;
      const end = await endSession(vehicleID);
      if (isGoodAnswer(end) || getRefusal(end)) sentBill.current = undefined;
      if (!isGoodAnswer(end) || !end.session_id) return undefined;
      endedBill.current = current;
    }
    if (current.total_price !== 0) {
      const order = await endSessionPayment(current.session_id);
      return isGoodAnswer(order) && order.formUrl ? { order } : undefined;
    }
    dispatchInTime(forgetRent());
    return { isOver: true };
  }

  async function settleAndTell() {
    const outcome = await dispatch(settle);
    // On the page it shows by itself. Whoever has left learns it all the same.
    if (isGoodAnswer(outcome) && !('isChanged' in outcome) && !navigation.isFocused())
      toast.showLong(getLocale('order' in outcome ? 'rent_has_ended' : 'subscribe_finished'));
    return outcome;
  }

  const { run, isRunning } = useAction(settleAndTell, {
    onDone(outcome) {
      setNews('isChanged' in outcome ? 'bill_has_changed' : undefined);
      if ('isChanged' in outcome) return reload();
      // Whoever has gone on to another screen meanwhile is not called away from there.
      if (!navigation.isFocused()) return;
      const rent = { vehicleID, sessionID: endedBill.current?.session_id };
      if ('isOver' in outcome) return NavigationService.reset('FinishedSubscribe', rent);
      // For who comes back without having paid.
      if (!leftBill) setNews('rent_has_ended');
      navigation.navigate('PaymentNew', { order: outcome.order, ...rent });
    },
    onFailed(problem) {
      if (problem === 'offline') toast.show(getLocale('no_internet'));
      if (endedBill.current) setNews('rent_ended_but_not_paid');
      else setNews(sentBill.current ? 'rent_may_have_ended' : 'rent_has_not_ended');
    },
  });

  return { bill, loading, news, settle: run, isRunning };
}

const isAlreadyEnded = (answer: unknown) => Number(getRefusal(answer)?.code) === ALREADY_ENDED;
