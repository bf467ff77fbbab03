/*
 * Keeps bonus kilometres by tariff and the year promotion. The bonuses gather one action at a
 * time, while the year promotion is replaced whole, and `null` withdraws it.
 * `getFreedomYearPromotion` fills it, and `claimBenefit` reads it through the selector.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { YearPromotion } from '@/api/promotions';

import { actionTypes } from '../actionTypes';
import { storeIn } from '../cases';
import type { RootState } from '../RootState';

export type PromotionsState = {
  /** Bonus kilometres by tariff, whose id is the key in capitals. */
  promoBonusMileage: Record<string, number> | null;
  freedomYearPromotion: YearPromotion | null;
};

const promotionsInitialState: PromotionsState = {
  promoBonusMileage: null,
  freedomYearPromotion: null,
};

export const setPromoBonusMileage = createAction<{ tariff: string; bonusMileage: number }>(
  actionTypes.SET_PROMO_BONUS_MILEAGE,
);
export const setFreedomYearPromotion = createAction<YearPromotion | null>(
  actionTypes.SET_FREEDOM_YEAR_PROMOTION,
);

export const promotionsReducer = createReducer(promotionsInitialState, (builder) =>
  builder
    .addCase(setPromoBonusMileage, (state, { payload }) => {
      // Spreading `null` adds nothing, so the first bonus needs no case of its own: `null` with
      // 100 for A becomes `{ A: 100 }`. A tariff that comes again overwrites its number.
      state.promoBonusMileage = { ...state.promoBonusMileage, [payload.tariff]: payload.bonusMileage };
    })
    .addCase(setFreedomYearPromotion, storeIn('freedomYearPromotion')),
);

export const selectPromoBonusMileage = (state: RootState) => state.promotions.promoBonusMileage;
export const selectFreedomYearPromotion = (state: RootState) => state.promotions.freedomYearPromotion ?? null;
