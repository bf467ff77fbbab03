import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getClientPromotion } from '@/api/promotions';
import { TARIFFS_IDS } from '@/base/tariffs';

import { createAppAsyncThunk } from '../createAppAsyncThunk';
import { setFreedomYearPromotion } from './promotionsSlice';

/** Whoever has no promotion is told so. A question that failed leaves what is known. */
export const getFreedomYearPromotion = createAppAsyncThunk(
  'promotions/getFreedomYearPromotion',
  async (_: void, { dispatch }) => {
    const promotion = await getClientPromotion(TARIFFS_IDS.FREEDOM);
    if (promotion === null || isGoodAnswer(promotion)) dispatch(setFreedomYearPromotion(promotion));
  },
);
