import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import type { Driving } from '@/api/driving';
import type { TireFittingAppointment } from '@/api/tireFitting';

/** The tile on the drive screen. `title` is a locale key. */
export type TireFittingWidget = { isEnabled: boolean; title: string };

export type TireFittingState = {
  /** The rent whose tires are to be changed. */
  car: Driving | null;
  appointment: TireFittingAppointment | null;
  /** The chosen day, "2026-03-10". */
  date: string | null;
  /** The chosen slot's `dateTime`. */
  time: string | null;
  /** The dealership's time zone: its name and its hours from UTC. */
  gmtText: string | null;
  dealerTz: number | null;
  widget: TireFittingWidget | null;
  /** The tile's data has come. */
  loaded: boolean;
};

export const tireFittingReducerInitialState: TireFittingState = {
  car: null,
  appointment: null,
  date: null,
  time: null,
  gmtText: null,
  dealerTz: null,
  widget: null,
  loaded: false,
};

const slice = createSlice({
  name: 'tireFitting',
  initialState: tireFittingReducerInitialState,
  reducers: {
    setTireCar(state, { payload }: PayloadAction<TireFittingState['car']>) {
      state.car = payload;
    },
    setTireDate(state, { payload }: PayloadAction<TireFittingState['date']>) {
      state.date = payload;
    },
    setTireTime(state, { payload }: PayloadAction<TireFittingState['time']>) {
      state.time = payload;
    },
    setTireGmtText(state, { payload }: PayloadAction<TireFittingState['gmtText']>) {
      state.gmtText = payload;
    },
    setTireDealerTz(state, { payload }: PayloadAction<TireFittingState['dealerTz']>) {
      state.dealerTz = payload;
    },
    setTireAppointment(state, { payload }: PayloadAction<TireFittingState['appointment']>) {
      state.appointment = payload;
    },
    setTireWidget(state, { payload }: PayloadAction<TireFittingWidget>) {
      state.widget = payload;
    },
    setTireWidgetLoaded(state, { payload }: PayloadAction<boolean>) {
      state.loaded = payload;
    },
    /** The next visit begins with the same car. */
    resetTireFittingSlice: ({ car }) => ({ ...tireFittingReducerInitialState, car }),
    clearTireFittingSlice: () => tireFittingReducerInitialState,
  },
});
export const tireFittingReducer = slice.reducer;
export const {
  setTireCar,
  setTireDate,
  setTireTime,
  setTireGmtText,
  setTireDealerTz,
  setTireAppointment,
  setTireWidget,
  setTireWidgetLoaded,
  resetTireFittingSlice,
  clearTireFittingSlice,
} = slice.actions;
