import { checkPriorityRentAvailability } from '@/base/rentEligibility';

import { selectFreedomYearPromotion } from '../promotions/promotionsSlice';
import type { RootState } from '../RootState';

/** Whether the next car is ordered, for the time after the present rent. */
export const selectIsPriorityRent = (state: RootState) =>
  checkPriorityRentAvailability(
    state.order.priorityRentAvailable,
    state.order.priorityRentStart,
    selectFreedomYearPromotion(state)?.type,
  );
