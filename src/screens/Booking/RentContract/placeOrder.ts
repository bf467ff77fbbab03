/*
 * Sends a booking to the service and remembers the id of the order it creates. The answer is
 * returned whatever it says, so the caller decides between payment, a taken car and an error
 * message.
 */
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { createFreedomRent, createVozoDeredRent } from '@/api/orders';
import { isTariffVozodered } from '@/base/tariffs';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { setOrderID } from '@/store/order/orderSlice';

import type { Booking } from './getBooking';

/** Creates the order. Whoever comes back from its payment and changes nothing goes on with the same one. */
export const placeOrder = createAppAsyncThunk(
  'order/place',
  async ({ typeOrder, request }: Booking, { dispatch }) => {
    // Vozodered has a request of its own, but both take the same arguments in the same order.
    const create = isTariffVozodered(typeOrder) ? createVozoDeredRent : createFreedomRent;
    const { start, type, model, engine, color, park, options, delivery, yearBenefit } = request;
    const { latitude, longitude, address } = delivery;
    // The arguments go by position, with latitude before longitude, so swapping two of the same
    // type would not be noticed by the compiler.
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
    // An id is stored only for a successful order, as text because the service may send a number.
    if (isGoodAnswer(answer) && answer.success && answer.order_id)
      dispatch(setOrderID(String(answer.order_id)));
    return answer;
  },
);
