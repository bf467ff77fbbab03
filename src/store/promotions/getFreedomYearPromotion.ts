import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getClientPromotion } from '@/api/promotions';
import { TARIFFS_IDS } from '@/base/tariffs';

import { createAppAsyncThunk } from '../createAppAsyncThunk';
import { setFreedomYearPromotion } from './promotionsSlice';

export const getFreedomYearPromotion = createAppAsyncThunk(
  'promotions/getFreedomYearPromotion',
  async (_: void, { dispatch }) => {
    const promotion = await getClientPromotion(TARIFFS_IDS.FREEDOM);
    return dispatch(setFreedomYearPromotion(isGoodAnswer(promotion) ? promotion : null));
  },
);
