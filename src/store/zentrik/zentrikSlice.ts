import { createSlice } from '@reduxjs/toolkit';
import type { PayloadAction } from '@reduxjs/toolkit';

/** The car that the digital key opens. */
export type ZentrikVehicle = {
  id: number;
  manufacturer: string;
  model: string;
  vin: string;
  license: string;
  /** The car's telematics unit, which takes the commands. */
  sim_id: string | number;
  projectID: string;
  projectId: string;
  addDriversAllow: boolean;
  tank_opacity?: number;
};

export type SensorsData = {
  mileage: number;
  fuel: number;
  voltage: number;
  /** Only compared. 0: unknown. */
  lastMessageTimestamp: number | string;
  /** Absent: the car has not told. */
  isDoorsOpen?: boolean;
  isTrunkOpen: boolean;
  isEngineStarted: boolean;
};

export type ZentrikState = { vehicle: ZentrikVehicle | null; sensors: SensorsData | null };

const zentrikReducerInitialState: ZentrikState = { vehicle: null, sensors: null };

const slice = createSlice({
  name: 'zentrik',
  initialState: zentrikReducerInitialState,
  reducers: {
    setVehicle(state, { payload }: PayloadAction<ZentrikVehicle>) {
      // What one car reported says nothing of another.
      if (state.vehicle?.sim_id !== payload.sim_id) state.sensors = null;
      state.vehicle = payload;
    },
    clearVehicle(state) {
      state.vehicle = null;
      state.sensors = null;
    },
    setSensors(state, { payload }: PayloadAction<SensorsData>) {
      state.sensors = payload;
    },
    clearSensors(state) {
      state.sensors = null;
    },
    resetInsuranceSlice: () => zentrikReducerInitialState,
  },
});
export const zentrikReducer = slice.reducer;
export const { setVehicle, clearVehicle, setSensors } = slice.actions;
/** @public Nothing sends them: another car, and `clearVehicle`, do the same. */
export const { clearSensors, resetInsuranceSlice } = slice.actions;
