import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import type { Answer } from '@/api/answers';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { UCSResult } from '@/api/payments';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import { useAction } from './useAction';

type ChargeId = string | number;

type Options = {
  /** Opens the page on which it is paid. */
  onOrder: (order: UCSResult) => void;
  /** The service says no: what the screen shows may be out of date. */
  onRefused: () => void;
  /** A payment of the charge is on its way already. Takes the place of the toast. */
  onInProcess?: () => void;
};

const IN_PROCESS = 402;
const BROKEN = 500; // from here on it is no answer to the question, as in HTTP

/** What "Pay" does: it gets an order for a charge from the gateway, one at a time. */
export function useGatewayOrder(
  makeOrder: (id: ChargeId) => Promise<Answer<UCSResult>>,
  { onOrder, onRefused, onInProcess }: Options,
) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const [orderedId, setOrderedId] = useState<ChargeId>();

  async function order(id: ChargeId) {
    setOrderedId(id);
    const answer = await makeOrder(id);
    return isGoodAnswer(answer) && !answer.formUrl ? undefined : answer;
  }

  const { run, isRunning } = useAction(order, {
    // Whoever has gone on to another screen meanwhile is not called away from there.
    onDone: (answer) => navigation.isFocused() && onOrder(answer),
    onFailed: (_problem, refusal, tell) => {
      if (!navigation.isFocused()) return;
      if (refusal) onRefused();
      if (onInProcess && Number(refusal?.code) === IN_PROCESS) onInProcess();
      else if (Number(refusal?.code) < BROKEN) toast.showLong(getLocale('payment_not_possible'));
      else tell('payment_error_timeout');
    },
  });

  return {
    pay: (id: ChargeId) => {
      if (navigation.isFocused()) void run(id);
    },
    payingId: isRunning ? orderedId : undefined,
  };
}
