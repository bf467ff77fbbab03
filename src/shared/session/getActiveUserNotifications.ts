import { getActiveNotifications } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { setActiveUserNotifications } from '@/store/order/orderSlice';
import { store } from '@/store/store';

/** Loads the service's notice to this customer, if there is one. */
export async function getActiveUserNotifications() {
  const notice = await getActiveNotifications();
  if (isGoodAnswer(notice)) store.dispatch(setActiveUserNotifications(notice));
}
