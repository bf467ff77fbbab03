import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { OrderCreateResult } from '@/api/orders';
import type { UCSResult } from '@/api/payments';
import type { VehicleId } from '@/api/VehicleId';
import type { ClockTime } from '@/base/days';

import type { AppDispatch, RootState } from '../RootState';
import { setOpenOrders } from './profileSlice';
import type { OpenOrder } from './profileSlice';

/** Milliseconds in which an order can be paid. */
const LIFE = 20 * 60_000;

const getOpenOrders = ({ profile }: RootState) =>
  profile.openOrders.filter(({ time }) => Date.now() - time < LIFE);

/** Gives back what the same call has ordered, as long as that is open, or orders it. */
export const keepOrder =
  <Given>(call: string, order: () => Promise<Given>) =>
  async (dispatch: AppDispatch, getState: () => RootState): Promise<Given> => {
    const findKept = () =>
      getOpenOrders(getState()).find((open) => open.call === call)?.answer as Given | undefined;
    const time = Date.now();
    const answer = findKept() ?? (await order());
    const { formUrl, success, order_id }: Partial<UCSResult & OrderCreateResult> = isGoodAnswer(answer)
      ? answer
      : {};
    const id = formUrl || (success && order_id);
    // Two presses may wait for their answers at once: the order that comes first serves both.
    if (id && !findKept())
      dispatch(setOpenOrders([...getOpenOrders(getState()), { id, call, answer, time }]));
    return findKept() ?? answer;
  };

/** The last days up to which the extension of a daily rent has been ordered. */
export const getOrderedDays = (state: RootState, vehicleID: VehicleId): ClockTime[] =>
  getOpenOrders(state)
    .map(({ call }) => JSON.parse(call)[0])
    .filter(({ vehicle_id, date_end }) => date_end && vehicle_id === vehicleID)
    .map(({ date_end }) => date_end);

/** It was refused, or has become a rent, or nobody knows it any more. */
export const forgetOrder = (id: OpenOrder['id']) => (dispatch: AppDispatch, getState: () => RootState) =>
  dispatch(setOpenOrders(getOpenOrders(getState()).filter((order) => order.id !== id)));
