import { endSessionDebt } from '@/api/rentEnd';
import { NavigationService } from '@/navigation/NavigationService';
import { openBill } from '@/session/openBill';

import { useAnswer } from './useAnswer';

/** The way to what the customer owes, and the words for its button. The bill of an ended rent stands in no list. */
export function usePayOff() {
  const { answer: [bill] = [], isPending, problem } = useAnswer(endSessionDebt, []);
  return {
    isLooking: isPending && !problem,
    payOffText: bill ? 'to_pay' : 'go_to_debts',
    payOff() {
      if (!bill || !openBill(bill)) NavigationService.navigate('FineList');
    },
  } as const;
}
