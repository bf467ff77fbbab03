/*
 * Offers the subscription periods for the chosen car and writes the picked one into the order.
 * usePeriods supplies the periods, getLook decides for each how it appears and whether it can be
 * pressed, and choose stores it and navigates. PeriodPage ties the three together.
 */
import type { PeriodPlan } from '@/api/catalog';
import type { ActiveDriving } from '@/api/driving';
import type { ScreenProps } from '@/base/ScreenProps';
import { isTariffFreedom, isTariffFreedomVavova, isTariffVozodered } from '@/base/tariffs';
import { useKept } from '@/shared/useKept';
import { setOrderFleet, setOrderPeriod, setOrderPlan, setOrderPrice } from '@/store/order/orderSlice';
import type { OrderState } from '@/store/order/orderSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import { PeriodPage } from '../PeriodPage';
import { useFreshChoice } from '../useFreshChoice';
import { usePeriods } from '../usePeriods';

/**
 * These are the same four fields that choose fills, so a field added there belongs here too.
 */
const noPeriod = [setOrderPlan(null), setOrderPeriod(null), setOrderPrice(null), setOrderFleet(null)];

/** For how long the customer subscribes to the chosen car. */
export function RentModelPeriodList({ navigation }: ScreenProps<'RentModelPeriodList'>) {
  const dispatch = useAppDispatch();
  const typeOrder = useKept(useAppSelector(({ order }) => order.typeOrder));
  // The predicate matches a current rent that is the customer's own, has the order's tariff, and
  // only if that tariff is one of the three monthly ones.
  const { answer, ...loading } = usePeriods(isOwnOfSameTariff);
  useFreshChoice(noPeriod);

  // Three months can't be chosen on any tariff, and six only on vozodered. Pale is a separate
  // matter: on freedom a period of 3 or 6 is disabled and pale, while 12 without stock is disabled
  // but not pale. On vozodered nothing turns pale, not even the disabled 3.
  function getLook({ pricePeriod: { duration }, availability }: PeriodPlan, isBlocked: boolean) {
    const isVozodered = isTariffVozodered(typeOrder);
    const isOffered = availability !== 0;
    return {
      isOffered,
      isDisabled: isBlocked || !isOffered || duration === 3 || (duration === 6 && !isVozodered),
      isPale: !isVozodered && (isBlocked || duration === 3 || duration === 6),
    };
  }

  // The order is complete before the navigation starts. Freedom and vozodered go on to the list of
  // plans, the others straight to the calendar.
  function choose(period: PeriodPlan) {
    dispatch(setOrderPeriod(period.pricePeriod.duration));
    dispatch(setOrderPrice(period.min_price));
    dispatch(setOrderFleet(typeOrder));
    dispatch(setOrderPlan(period));
    const hasPlans = isTariffFreedom(typeOrder) || isTariffVozodered(typeOrder);
    navigation.navigate(hasPlans ? 'RentModelTariffList' : 'RentCalendarFreedom', { single: true });
  }

  return <PeriodPage answer={answer} loading={loading} getLook={getLook} onChosen={choose} />;
}

/** Rents in which the customer only helps to drive don't count. */
const isOwnOfSameTariff = ({ type_order, isAdditionalDriver }: ActiveDriving, { typeOrder }: OrderState) =>
  !isAdditionalDriver &&
  type_order === typeOrder &&
  [isTariffFreedom, isTariffFreedomVavova, isTariffVozodered].some((isTariff) => isTariff(typeOrder));
