/*
 * Loads the plans of the car in the order and turns a press on one into order data and the next
 * screen. For a freedom order the loader also waits for the year promotion, which reaches the hook
 * through the store and not through the answer. A press first writes the plan to the order, then
 * lets claimBenefit tell whether a benefit is still to be chosen, and only if not goes on to the
 * map or the calendar.
 */
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';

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

import { getPlans } from '../getPlans';
import { useFreshChoice } from '../useFreshChoice';

/**
 * Built once, so useFreshChoice gets the same array on each render. It empties what choose writes,
 * except for the period, and the selected benefit too.
 */
const noPlan = [setOrderPlan(null), setOrderFleet(null), setOrderPrice(null), setSelectedBenefit(null)];

/** The plans of the chosen car, the promotion that comes with them, and what a press on one leads to. */
export function useRentModelTariffList() {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const dispatch = useAppDispatch();
  const isFreedom = isTariffFreedom(useKept(useAppSelector(({ order }) => order.typeOrder)));
  const yearPromotion = useAppSelector(selectFreedomYearPromotion);
  // Outside a freedom order a promotion that is still in the store counts for nothing, neither on
  // the cards nor in choose.
  const promotion = isFreedom ? yearPromotion : null;

  const { answer: tariffs, ...loading } = useAnswer(async () => {
    // The state is read when the loader runs, so the engine, colour and city need not be among the
    // dependencies.
    const plans = await getPlans(store.getState());
    // Kept in the store, so that the next screens speak of the same benefits.
    if (isFreedom && isGoodAnswer(plans)) await dispatch(getFreedomYearPromotion());
    return plans;
  }, [store, dispatch, isFreedom]);

  useFreshChoice(noPlan);

  function choose(tariff: TariffPlan) {
    // A snapshot from before the dispatches: typeOrder and the priority fields below are those at
    // the moment of the press.
    const { order } = store.getState();
    dispatch(setOrderPeriod(tariff.pricePeriodTypeSize));
    dispatch(setOrderPlan(tariff));
    dispatch(setOrderFleet(order.typeOrder));
    dispatch(setOrderPrice(tariff.min_price));

    // Dispatched after the plan, so that it finds the new choice in the store.
    const hasToChooseBenefit = dispatch(claimBenefit());
    if (hasToChooseBenefit) return navigation.navigate('YearPromotionBenefitSelection');

    const { priorityRentAvailable, priorityRentStart, halfYearTogetherSessionEndDate } = order;
    if (checkPriorityRentAvailability(priorityRentAvailable, priorityRentStart, promotion?.type))
      return navigation.navigate('RentMapSelect');
    // Needs both: with an end date but no freedom order, promotion is null and this is false.
    const isHalfYearTogetherPromo = Boolean(halfYearTogetherSessionEndDate && promotion);
    navigation.navigate('RentCalendarFreedom', { single: true, isHalfYearTogetherPromo });
  }

  return { tariffs, loading, promotion, choose };
}
