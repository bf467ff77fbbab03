import { getRefusal } from '@/api/getRefusal';
import { createPriorityRent } from '@/api/promotions';

import { TYPES_ORDER } from '../actionTypes';
import { createAppAsyncThunk } from '../createAppAsyncThunk';
import { getUserProfileOrigin } from '../profile/getUserProfileOrigin';

/**
 * Books the chosen car for the time after the present rent, from a start in Unix seconds. Ends rejected,
 * with nothing sent, while something is still to be chosen; a refusal is the payload of the fulfilled action.
 */
export const sendPriorityOrder = createAppAsyncThunk(
  TYPES_ORDER.SEND_PRIORITY_ORDER,
  async (dateStart: string, { dispatch, getState }) => {
    const { model, engine, color, dealership, plan } = getState().order;
    if (!model || !engine || !color || !dealership || !plan) throw new Error('The order is incomplete.');
    const answer = await createPriorityRent(
      model.model_id,
      engine.engine_id,
      color.color,
      dealership.enum,
      plan.priceType,
      dateStart,
    );
    if (getRefusal(answer)) return answer;
    // The next screen shows the booked car. An answer may also have been lost on its way: the profile knows.
    await dispatch(getUserProfileOrigin());
    return getState().profile.origin.preBookedVehicle ?? answer;
  },
);
