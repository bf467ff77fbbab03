import { useAnswer } from '@/shared/useAnswer';
import { useAppDispatch } from '@/store/useAppDispatch';

import { loadScheduledPayments } from './loadScheduledPayments';

/** What has been and will be paid for the customer's car, month by month. */
export function useScheduledPayments() {
  const dispatch = useAppDispatch();
  const { answer: payments, ...rest } = useAnswer(() => dispatch(loadScheduledPayments()), [dispatch]);
  return { payments, ...rest };
}
