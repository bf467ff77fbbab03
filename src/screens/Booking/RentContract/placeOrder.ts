import { isGoodAnswer } from '@/api/isGoodAnswer';
import { createFreedomRent, createVozoDeredRent } from '@/api/orders';
import type { OrderCreateResult } from '@/api/orders';
import { isTariffVozodered } from '@/base/tariffs';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { setOrderID } from '@/store/order/orderSlice';

import type { Booking } from './getBooking';

/** What the order was made of that waits for its payment. The store drops its id when it is paid or given up. */
let placed = '';

/** Creates the order, once: whoever comes back from its payment and changes nothing goes on with the same one. */
export const placeOrder = createAppAsyncThunk(
  'order/place',
  async ({ typeOrder, vehicleID, request }: Booking, { dispatch, getState }) => {
    const { orderID } = getState().order;
    const wanted = JSON.stringify([typeOrder, vehicleID, request]);
    if (orderID && wanted === placed) return { success: true, order_id: orderID } as OrderCreateResult;

    const create = isTariffVozodered(typeOrder) ? createVozoDeredRent : createFreedomRent;
    const { start, type, model, engine, color, park, options, delivery, yearBenefit } = request;
    const { latitude, longitude, address } = delivery;
    const answer = await create(
      start,
      type,
      model,
      engine,
      color,
      park,
      options,
      latitude,
      longitude,
      address,
      yearBenefit,
    );
    if (isGoodAnswer(answer) && answer.success && answer.order_id) {
      placed = wanted;
      dispatch(setOrderID(String(answer.order_id)));
    }
    return answer;
  },
);
