import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';

import { getModelTariffs } from '@/api/catalog';
import type { TariffPlan } from '@/api/catalog';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { checkPriorityRentAvailability } from '@/base/rentEligibility';
import { isTariffFreedom } from '@/base/tariffs';
import { useAnswer } from '@/shared/useAnswer';
import { useKept } from '@/shared/useKept';
import {
  setOrderFleet,
  setOrderPeriod,
  setOrderPlan,
  setOrderPrice,
  setSelectedBenefit,
} from '@/store/order/orderSlice';
import { claimBenefit } from '@/store/promotions/claimBenefit';
import { getFreedomYearPromotion } from '@/store/promotions/getFreedomYearPromotion';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import { getPriced } from '../getPriced';

/** The plans of the chosen car, the promotion that comes with them, and what a press on one leads to. */
export function useRentModelTariffList() {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const isFreedom = isTariffFreedom(useKept(useAppSelector(({ order }) => order.typeOrder)));
  const yearPromotion = useAppSelector(selectFreedomYearPromotion);
  const promotion = isFreedom ? yearPromotion : null;

  const { answer: tariffs, ...loading } = useAnswer(async () => {
    const { order, profile } = store.getState();
    const { model, typeOrder, engine, color } = order;
    const plans = getPriced(await getModelTariffs(model, typeOrder ?? '', engine, color, profile.userCity));
    // Kept in the store, so that the next screens speak of the same benefits.
    if (isFreedom && isGoodAnswer(plans)) await dispatch(getFreedomYearPromotion());
    return plans;
  }, [store, dispatch, isFreedom]);

  useFocusEffect(
    // Whoever comes back chooses anew. Stable, or it would run again and again.
    useCallback(() => {
      dispatch(setOrderPlan(null));
      dispatch(setOrderFleet(null));
      dispatch(setOrderPrice(null));
      dispatch(setSelectedBenefit(null));
    }, [dispatch]),
  );

  function choose(tariff: TariffPlan) {
    const { order } = store.getState();
    dispatch(setOrderPeriod(tariff.pricePeriodTypeSize));
    dispatch(setOrderPlan(tariff));
    dispatch(setOrderFleet(order.typeOrder));
    dispatch(setOrderPrice(tariff.min_price));

    if (dispatch(claimBenefit())) return navigation.navigate('YearPromotionBenefitSelection');

    const { priorityRentAvailable, priorityRentStart, halfYearTogetherSessionEndDate } = order;
    if (checkPriorityRentAvailability(priorityRentAvailable, priorityRentStart, promotion?.type))
      return navigation.navigate('RentMapSelect');
    const isHalfYearTogetherPromo = Boolean(halfYearTogetherSessionEndDate && promotion);
    navigation.navigate('RentCalendarFreedom', { single: true, isHalfYearTogetherPromo });
  }

  return { tariffs, loading, promotion, choose };
}
