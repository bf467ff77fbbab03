import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { useStore } from 'react-redux';

import type { Answer } from '@/api/answers';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { endSessionPayment } from '@/api/payments';
import type { UCSResult } from '@/api/payments';
import { endSessionDebt } from '@/api/rentEnd';
import type { DailyBill } from '@/api/rentEnd';
import type { VehicleId } from '@/api/VehicleId';
import { forgetCommands } from '@/modules/zentrik/followCommand';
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

import { closeBill, endRent, hasEnded } from './endRent';

export type RentBill = Pick<DailyBill, 'session_id' | 'total_price' | 'total_refund'>;

/** The rent goes on; or it has ended, and the service keeps its bill; or that is settled. */
export type BillStage = 'running' | 'ended' | 'settled';

type Outcome<Bill> = {
  /** With it the rent has ended, or may have. */
  lastBill?: Bill;
  /** It has to be paid. */
  order?: UCSResult;
  /** Why the customer stays on the page. */
  news?: LocaleKey;
  /** Nothing is left to do. */
  isSettled?: boolean;
};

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
  // With it the rent has ended, or may have. Another record asks anew how it stands.
  const [lastBill, setLastBill] = useState(leftBill);
  const [news, setNews] = useState<LocaleKey>();

  async function askForBill(last = lastBill): Promise<{ bill: Bill; stage: BillStage } | undefined> {
    if (last) {
      const waiting = await endSessionDebt();
      if (!isGoodAnswer(waiting)) return undefined;
      const own = waiting.find(({ session_id }) => session_id === last.session_id);
      if (own) return { bill: { ...last, ...own }, stage: 'ended' };
      const isOver = await hasEnded(last.session_id);
      if (isOver === undefined) return undefined;
      if (isOver) return { bill: { ...last, total_price: 0 }, stage: 'settled' };
    }
    const bill = await getBill(vehicleID);
    return isGoodAnswer(bill) ? { bill: bill as Bill, stage: 'running' } : undefined;
  }

  const { answer, reload, ...loading } = useAnswer(askForBill, [getBill, vehicleID, lastBill]);
  useOnReturn((to) => {
    setNews(undefined);
    // The payment may have been left before it told its outcome: until that is known, the page says nothing.
    if (to === 'screen') setLastBill((before) => before && { ...before });
    else reload();
  });

  /** A store action, so that the store learns of the end even when the customer has left the bill. */
  async function settle(dispatchInTime: AppDispatch): Promise<Outcome<Bill> | undefined> {
    // No bill comes for a rent that the service has ended by itself: the one in sight was the last.
    const current = (await askForBill()) ?? (await askForBill(answer?.bill));
    if (!current) return undefined;
    const { bill, stage } = current;
    if (bill.total_price !== answer?.bill.total_price || bill.total_refund !== answer.bill.total_refund)
      return stage === 'running'
        ? { news: 'bill_has_changed' }
        : { lastBill: bill, news: 'last_bill_has_changed' };

    if (stage === 'running') {
      const isOver = await endRent(vehicleID, bill.session_id);
      if (!isOver) return isOver === false ? { news: 'rent_has_not_ended' } : { lastBill: bill };
    }
    forgetCommands(vehicleID);
    if (bill.total_price !== 0) {
      const order = await endSessionPayment(bill.session_id, bill.total_price);
      const isOpen = isGoodAnswer(order) && order.formUrl;
      return { lastBill: bill, ...(isOpen ? { order } : { news: 'rent_ended_but_not_paid' }) };
    }
    if (stage === 'ended') await closeBill(vehicleID);
    // Not the one that the customer has turned to meanwhile, nor the one in hand for the bill of another.
    if (vehicleID && vehicleID === getState().profile.vehicleID) dispatchInTime(forgetRent());
    return { isSettled: true };
  }

  async function settleAndTell() {
    const outcome = await dispatch(settle);
    // On the page it shows by itself. Whoever has left learns it all the same.
    if (outcome && !navigation.isFocused()) toast.showLong(getLocale(getNews(outcome)));
    return outcome;
  }

  const { run, isRunning } = useAction(settleAndTell, {
    onDone({ lastBill: endedBill, order, news: whyHere, isSettled }) {
      const isInSight = navigation.isFocused(); // else nobody is called away from where they have gone
      const rent = { vehicleID, sessionID: answer?.bill.session_id };
      if (isSettled && isInSight) return NavigationService.reset('FinishedSubscribe', rent);
      if (endedBill) setLastBill(endedBill);
      else reload();
      setNews(whyHere);
      if (order && isInSight) navigation.navigate('PaymentNew', { order, ...rent });
    },
  });

  const mayHaveEnded = lastBill && (!answer || answer.stage === 'running');
  const lastNews = news ?? (mayHaveEnded ? 'rent_may_have_ended' : undefined);
  return { ...answer, loading, news: lastNews, settle: run, isRunning };
}

function getNews({ news, order, isSettled }: Outcome<RentBill>): LocaleKey {
  if (isSettled) return 'subscribe_finished';
  return news ?? (order ? 'rent_has_ended' : 'rent_may_have_ended');
}
