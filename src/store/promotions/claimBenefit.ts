import { isTariffFreedom } from '@/base/tariffs';

import { setSelectedBenefit } from '../order/orderSlice';
import type { AppDispatch, RootState } from '../RootState';
import { selectFreedomYearPromotion } from './promotionsSlice';

/**
 * Notes in the order which benefit of the year promotion it claims, if there is just one. True when there are several:
 * the customer has to choose.
 */
export const claimBenefit =
  () =>
  (dispatch: AppDispatch, getState: () => RootState): boolean => {
    const state = getState();
    const promotion = isTariffFreedom(state.order.typeOrder) ? selectFreedomYearPromotion(state) : null;
    const benefits = (!promotion?.both && promotion?.benefits) || [];
    dispatch(setSelectedBenefit(benefits.length === 1 ? benefits[0] : null));
    return benefits.length > 1;
  };
