import { useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import type { CatalogColor } from '@/api/catalog';
import type { ActiveDriving } from '@/api/driving';
import type { Continuation } from '@/base/Continuation';
import { checkSecondRentAvailability } from '@/base/rentEligibility';
import { isTariffFreedom, isTariffVozodered } from '@/base/tariffs';
import { checkCanCreateSession } from '@/shared/checkCanCreateSession';
import { useGate } from '@/shared/useGate';
import {
  setOrderColor,
  setOrderFleet,
  setOrderPeriod,
  setOrderPreorderInfoNotified,
  setOrderPrice,
} from '@/store/order/orderSlice';
import { selectIsPriorityRent } from '@/store/order/selectIsPriorityRent';
import { selectFreedomYearPromotion } from '@/store/promotions/promotionsSlice';
import type { RootState } from '@/store/RootState';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

/** What keeps a customer from going on: conditions to accept, a running rent, debts. */
type Obstacle = 'preorder' | 'rent' | 'debts';

/** What a press on a colour leads to. The customer may have to sign in or to be checked on the way. */
export function useColorChoice(ownRents: ActiveDriving[]) {
  const navigation = useNavigation();
  const store = useStore<RootState>();
  const { pass, isPassing } = useGate();
  const [obstacle, setObstacle] = useState<Obstacle>();
  const forgetObstacle = () => setObstacle(undefined);

  const latestRents = useRef(ownRents); // they may arrive after the press
  useEffect(() => void (latestRents.current = ownRents), [ownRents]);

  function choose(color: CatalogColor) {
    const { typeOrder } = store.getState().order;
    APP_ANALYTIC_EVENTS.catalogue_colour_chosen();
    if (!isTariffFreedom(typeOrder)) store.dispatch(setOrderPeriod(1));
    store.dispatch(setOrderPrice(color.min_price));
    store.dispatch(setOrderColor(color));
    store.dispatch(setOrderFleet(typeOrder));
    pass(() => goOn(color), checkDebts);
  }

  async function checkDebts() {
    const mayRent = await checkCanCreateSession();
    if (mayRent === false && navigation.isFocused()) setObstacle('debts');
    return mayRent;
  }

  /** Runs when nothing is missing any more, maybe long after the press. Gives the step to take. */
  function goOn(color: CatalogColor): ReturnType<Continuation> {
    const state = store.getState();
    const { typeOrder, preorderInfoNotified } = state.order;

    if (color.availability === 0) return preorderInfoNotified ? openPreorder() : stop('preorder');
    store.dispatch(setOrderPreorderInfoNotified(false)); // or the map would look for cars on pre-order
    if (selectIsPriorityRent(state)) return () => navigation.navigate('RentModelTariffList');

    const activeSessions = latestRents.current;
    const yearPromotionType = selectFreedomYearPromotion(state)?.type;
    const priorityRentExists = Boolean(state.profile.origin.preBookedVehicle?._id);
    const rents = { typeOrder, yearPromotionType, activeSessions, priorityRentExists };
    if (activeSessions.length && !checkSecondRentAvailability(rents)) return stop('rent');
    return isTariffFreedom(typeOrder) || isTariffVozodered(typeOrder)
      ? () => navigation.navigate('RentModelTariffList', { single: true })
      : () => navigation.navigate('RentModelPeriodList');
  }

  /** The dialog belongs to this screen, which the pages that came first may still cover. */
  function stop(by: Obstacle) {
    if (!navigation.isFocused()) navigation.navigate('RentModelColorList');
    setObstacle(by);
  }

  function openPreorder() {
    const { model, engine, color } = store.getState().order;
    navigation.navigate('PeriodListPreOrder', { model, engine, color });
  }

  function acceptPreorder() {
    forgetObstacle();
    store.dispatch(setOrderPreorderInfoNotified(true));
    openPreorder();
  }

  return { choose, obstacle, forgetObstacle, acceptPreorder, isPassing };
}
