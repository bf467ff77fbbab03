import { getActiveNotifications } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { setActiveUserNotifications } from '@/store/order/orderSlice';
import { store } from '@/store/store';

/** @public Loads the service's notice to this customer, if there is one. */
export const getActiveUserNotifications = () =>
  store.dispatch(async (dispatch) => {
    const notice = await getActiveNotifications();
    if (isGoodAnswer(notice)) dispatch(setActiveUserNotifications(notice));
  });
