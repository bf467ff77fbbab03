import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getClientPromotion } from '@/api/promotions';
import { TARIFFS_IDS } from '@/base/tariffs';

import { createAppAsyncThunk } from '../createAppAsyncThunk';
import { setFreedomYearPromotion } from './promotionsSlice';

/** Nothing is promised that the service has not confirmed: a question that failed counts as no promotion. */
export const getFreedomYearPromotion = createAppAsyncThunk(
  'promotions/getFreedomYearPromotion',
  async (_: void, { dispatch }) => {
    const promotion = await getClientPromotion(TARIFFS_IDS.FREEDOM);
    dispatch(setFreedomYearPromotion(isGoodAnswer(promotion) ? promotion : null));
  },
);
