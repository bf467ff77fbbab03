import { createPriorityRent } from '@/api/promotions';

import { TYPES_ORDER } from '../actionTypes';
import { createAppAsyncThunk } from '../createAppAsyncThunk';

/**
 * Books the chosen car for the time after the present rent, from a start in Unix seconds. Ends rejected,
 * with nothing sent, while something is still to be chosen; a refusal is the payload of the fulfilled action.
 */
export const sendPriorityOrder = createAppAsyncThunk(
  TYPES_ORDER.SEND_PRIORITY_ORDER,
  (dateStart: string, { getState }) => {
    const { model, engine, color, dealership, plan } = getState().order;
    if (!model || !engine || !color || !dealership || !plan) throw new Error('The order is incomplete.');
    return createPriorityRent(
      model.model_id,
      engine.engine_id,
      color.color,
      dealership.enum,
      plan.priceType,
      dateStart,
    );
  },
);
