import { getRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getClientPromotion } from '@/api/promotions';
import { TARIFFS_IDS } from '@/base/tariffs';

import { createAppAsyncThunk } from '../createAppAsyncThunk';
import { setFreedomYearPromotion } from './promotionsSlice';

/** Nothing is promised that the service refuses. A lost answer says nothing: what is known stays. */
export const getFreedomYearPromotion = createAppAsyncThunk(
  'promotions/getFreedomYearPromotion',
  async (_: void, { dispatch }) => {
    const promotion = await getClientPromotion(TARIFFS_IDS.FREEDOM);
    if (isGoodAnswer(promotion)) dispatch(setFreedomYearPromotion(promotion));
    else if (promotion === null || getRefusal(promotion)) dispatch(setFreedomYearPromotion(null));
  },
);
