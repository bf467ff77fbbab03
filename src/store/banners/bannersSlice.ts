import { createAction, createReducer } from '@reduxjs/toolkit';

import { actionTypes } from '../actionTypes';
import { storeIn } from '../cases';

/** Banners that the customer asked not to see again. */
export type BannersState = { isTireRepairNotShowAnymore: boolean; isBonusMileageNotShowAnymore: boolean };

const bannersInitialState: BannersState = {
  isTireRepairNotShowAnymore: false,
  isBonusMileageNotShowAnymore: false,
};

/** @public Nothing sends these: no banner can be put away for good. */
export const setTireRepairNotShowAnymore = createAction<boolean>(
    actionTypes.TIRE_REPAIR_SET_NOT_SHOW_ANYMORE,
  ),
  setBonusMileageNotShowAnymore = createAction<boolean>(actionTypes.BONUSMILEAGE_SET_NOT_SHOW_ANYMORE);

export const bannersReducer = createReducer(bannersInitialState, (builder) =>
  builder
    .addCase(setTireRepairNotShowAnymore, storeIn('isTireRepairNotShowAnymore'))
    .addCase(setBonusMileageNotShowAnymore, storeIn('isBonusMileageNotShowAnymore')),
);
