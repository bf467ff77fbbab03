/*
 * Holds one application for an additional period, or `null` when there is none, and a step beside
 * it. `setData` replaces the application and resets the step in the same action, so no subscriber
 * sees new data with an old step. `setStep` leaves the data alone.
 */
import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import type { AdditionalPeriodApplication } from '@/api/prolongation';

import type { RootState } from '../RootState';

export type AdditionalPeriodApplicationsState = {
  /**
   * `null` stands both for "not loaded yet" and for "the service named none".
   */
  data: AdditionalPeriodApplication | null;
  step: string | null;
};

const additionalPeriodApplicationsInitialState: AdditionalPeriodApplicationsState = {
  data: null,
  step: null,
};

const slice = createSlice({
  name: 'additionalPeriodApplications',
  initialState: additionalPeriodApplicationsInitialState,
  reducers: {
    setStep(state, { payload }: PayloadAction<string | null>) {
      state.step = payload;
    },
    setData(state, { payload }: PayloadAction<AdditionalPeriodApplication | null>) {
      state.data = payload;
      state.step = null;
    },
  },
});
export const additionalPeriodApplicationsReducer = slice.reducer;
export const additionalPeriodApplicationsActions = slice.actions;

export const selectAdditionalPeriodApplications = (state: RootState) =>
  state.additionalPeriodApplications.data;

/** @public The dialog has no steps: it knows by itself where it stands. */
export const setAdditionalPeriodApplicationsStep = additionalPeriodApplicationsActions.setStep,
  selectAdditionalPeriodApplicationsStep = (state: RootState) => state.additionalPeriodApplications.step;
