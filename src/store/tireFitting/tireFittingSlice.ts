import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

import type { Driving } from '@/api/driving';
import type { TireFittingAppointment } from '@/api/tireFitting';
import type { ClockTime } from '@/base/days';
import type { InstantText } from '@/base/phoneTime';

import { setNavigationState } from '../appState/appStateSlice';

/** The tile on the drive screen. `title` is a locale key. */
export type TireFittingWidget = { isEnabled: boolean; title: string };

export type TireFittingState = {
  /** The id of the rent that `widget` and `appointment` are about. */
  rentId: string | null;
  /** The rent whose tires are to be changed. */
  car: Driving | null;
  appointment: TireFittingAppointment | null;
  /** The chosen day. */
  date: ClockTime | null;
  /** The chosen slot's `dateTime`. */
  time: InstantText | null;
  /** The dealership's time zone: its name and its hours from UTC. */
  gmtText: string | null;
  dealerTz: number | null;
  widget: TireFittingWidget | null;
  /** The tile has been on offer since before the screen came, and is in sight: a new one waits for the next visit. */
  loaded: boolean;
};

const tireFittingReducerInitialState: TireFittingState = {
  rentId: null,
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
    /** What is known about one rent is never shown for another. */
    setTireRent: (state, { payload }: PayloadAction<string>) =>
      payload === state.rentId ? state : { ...tireFittingReducerInitialState, rentId: payload },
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
    /**
     * Forgets what has been chosen. The tile stays as it is until `loadTireFitting` brings news: without it, the rows
     * of the drive screen would move up and down again.
     */
    resetTireFittingSlice: ({ rentId, car, appointment, widget, loaded }) => ({
      ...tireFittingReducerInitialState,
      rentId,
      car,
      appointment,
      widget,
      loaded,
    }),
    clearTireFittingSlice: () => tireFittingReducerInitialState,
  },
  extraReducers: (builder) =>
    builder.addCase(setNavigationState, (state) => {
      state.loaded = Boolean(state.widget?.isEnabled);
    }),
});
export const tireFittingReducer = slice.reducer;
export const {
  setTireRent,
  setTireCar,
  setTireDate,
  setTireTime,
  setTireGmtText,
  setTireDealerTz,
  setTireAppointment,
  setTireWidget,
  resetTireFittingSlice,
} = slice.actions;
/** @public Nothing sends these: `setTireRent` forgets another rent, and the next screen brings the tile into sight. */
export const { clearTireFittingSlice, setTireWidgetLoaded } = slice.actions;
