/*
 * Turns a confirmed payment into the rent in hand: the returned thunk writes car, session, phase
 * and awaited payment to the store one after another, then clears the order that led there. It
 * asks no service itself and takes the PaidRent it is given as settled. Two analytics events frame
 * the store changes, one before the first and one after the last.
 */
import type { RouteParams } from '@/base/ScreenProps';
import { TARIFFS_IDS } from '@/base/tariffs';
import { clearAllOrderFields } from '@/store/order/orderSlice';
import { forgetOrder } from '@/store/profile/openOrders';
import {
  clearSessionID,
  setAwaitedPayment,
  setUserProfileOrigin,
  setVehicleID,
} from '@/store/profile/profileSlice';
import { setRentPhase } from '@/store/profile/setRentPhase';
import type { AppDispatch, RootState } from '@/store/RootState';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import type { PaidRent } from './askForPaidRent';

/**
 * Keyed by tariff id. A tariff without an entry sends nothing, as the calls below use `?.`, but
 * its rent is kept all the same.
 */
const events: Record<string, { succeeded: (model: string) => void; purchased: (model: string) => void }> = {
  [TARIFFS_IDS.FREEDOM]: {
    succeeded: APP_ANALYTIC_EVENTS.freedom_success,
    purchased: APP_ANALYTIC_EVENTS.freedom_purchased,
  },
  [TARIFFS_IDS.VAVOVA]: {
    succeeded: APP_ANALYTIC_EVENTS.vavova_success,
    purchased: APP_ANALYTIC_EVENTS.vavova_purchased,
  },
  [TARIFFS_IDS.VOZODERED]: {
    succeeded: APP_ANALYTIC_EVENTS.vozodered_success,
    purchased: APP_ANALYTIC_EVENTS.vozodered_purchased,
  },
  [TARIFFS_IDS.COUNTRY]: {
    succeeded: APP_ANALYTIC_EVENTS.country_success,
    purchased: APP_ANALYTIC_EVENTS.country_purchased,
  },
};

/** The order has become the rent in hand. */
export const keepPaidRent =
  (
    { orderId, vehicleID, typeOrder, model = '' }: RouteParams['Payment'],
    { isProlongation, vehicle }: PaidRent,
  ) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    events[typeOrder]?.succeeded(model);
    // The car of the rent comes first, as it may be another than was offered; the offered one
    // stands in when the service named none.
    dispatch(setVehicleID(vehicle?.last_id ?? vehicleID));
    dispatch(clearSessionID()); // of the rent before
    dispatch(setRentPhase(isProlongation ? 'going' : 'waiting'));
    dispatch(setAwaitedPayment(null));
    dispatch(forgetOrder(orderId)); // the same choice is another rent now
    dispatch(clearAllOrderFields());
    const { origin } = getState().profile;
    // Before the next profile says so: nobody may be asked to pay for a pre-booked car again.
    if (origin.preBookedVehicle?.vehicleId === vehicleID)
      dispatch(setUserProfileOrigin({ ...origin, preBookedSuccess: true }));
    events[typeOrder]?.purchased(model);
  };
