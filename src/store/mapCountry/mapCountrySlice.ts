/*
 * Remembers which model and which dealership are chosen on a map, each as a record together with
 * its id. The reducer takes the id from the record it is given, so callers send the record alone.
 * The order of the calls matters: choosing a model empties the dealership, while choosing a
 * dealership leaves the model as it is.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import type { CountryDealership, CountryModel } from '@/api/dealerships';

import { actionTypes } from '../actionTypes';
import { become } from '../cases';

/** What is chosen on the dealership map of the daily rent. Nothing chosen is an empty record. */
export type MapCountryState = {
  /**
   * Null is possible as well as the empty record, so readers have to allow for both.
   */
  selectedModel: Partial<CountryModel> | null;
  selectedModelId: string | null;
  selectedDealership: Partial<CountryDealership> | null;
  selectedDealershipId: string | null;
  /** The strip of models has been laid out. */
  carouselIsReady: boolean;
};

const mapCountryInitialState: MapCountryState = {
  selectedModel: {},
  selectedModelId: null,
  selectedDealership: {},
  selectedDealershipId: null,
  carouselIsReady: false,
};

export const setSelectedModel = createAction<Partial<CountryModel> | null>(
  actionTypes.SET_COUNTRY_MAP_SELECTED_MODEL,
);
export const setSelectedDealership = createAction<Partial<CountryDealership> | null>(
  actionTypes.SET_COUNTRY_MAP_SELECTED_DEALERSHIP,
);
export const setCarouselIsReady = createAction(actionTypes.SET_CAROUSEL_IS_READY);
/**
 * Goes back to the whole initial state, so `carouselIsReady` becomes false too and has to be
 * announced again.
 */
export const clearCountryMapState = createAction(actionTypes.CLEAR_COUNTRY_MAP_STATE);

/** @public Nothing sends these: `clearCountryMapState` forgets both. */
export const clearSelectedModel = createAction(actionTypes.CLEAR_COUNTRY_MAP_SELECTED_MODEL),
  clearSelectedDealership = createAction(actionTypes.CLEAR_COUNTRY_MAP_SELECTED_DEALERSHIP);

export const mapCountryReducer = createReducer(mapCountryInitialState, (builder) =>
  builder
    .addCase(setSelectedModel, (state, { payload }) => {
      state.selectedModel = payload;
      // A record with `_id` 'a' gives the id 'a'. Null, or a record without `_id`, gives null.
      state.selectedModelId = payload?._id ?? null;
      // The dealership chosen before may not have this model.
      state.selectedDealership = {};
      state.selectedDealershipId = null;
    })
    .addCase(clearSelectedModel, become({ selectedModel: {}, selectedModelId: null }))
    .addCase(setSelectedDealership, (state, { payload }) => {
      state.selectedDealership = payload;
      // The model stays chosen, unlike the dealership when a model is set.
      state.selectedDealershipId = payload?._id ?? null;
    })
    .addCase(clearSelectedDealership, become({ selectedDealership: {}, selectedDealershipId: null }))
    .addCase(setCarouselIsReady, become({ carouselIsReady: true }))
    .addCase(clearCountryMapState, () => mapCountryInitialState),
);
