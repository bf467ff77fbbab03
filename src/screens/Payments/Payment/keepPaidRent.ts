import type { RouteParams } from '@/base/ScreenProps';
import { TARIFFS_IDS } from '@/base/tariffs';
import { clearAllOrderFields } from '@/store/order/orderSlice';
import {
  clearRentIsGoing,
  clearRentIsWait,
  setRentIsGoing,
  setRentIsWait,
  setVehicleID,
} from '@/store/profile/profileSlice';
import type { AppDispatch } from '@/store/RootState';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';

import type { PaidRent } from './askForPaidRent';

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
  ({ vehicleID, typeOrder, model = '' }: RouteParams['Payment'], { isProlongation }: PaidRent) =>
  (dispatch: AppDispatch) => {
    events[typeOrder]?.succeeded(model);
    dispatch(setVehicleID(vehicleID));
    dispatch(isProlongation ? clearRentIsWait() : clearRentIsGoing());
    dispatch(isProlongation ? setRentIsGoing() : setRentIsWait());
    dispatch(clearAllOrderFields());
    events[typeOrder]?.purchased(model);
  };
