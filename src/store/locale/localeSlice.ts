import { createAction, createReducer } from '@reduxjs/toolkit';

import { actionTypes } from '../actionTypes';
import { storeIn } from '../cases';

/** The language code that the application uses; null until it has been chosen once. */
export type LocaleState = { lang: string | null };

const localeInitialState: LocaleState = { lang: null };

export const setUserLanguage = createAction<string>(actionTypes.SET_USER_LANGUAGE);

export const localeReducer = createReducer(localeInitialState, (builder) =>
  builder.addCase(setUserLanguage, storeIn('lang')),
);
