import { getCarEvents } from '@/api/carControl';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { clearSensors, setSensors } from '@/store/zentrik/zentrikSlice';

import { toSensorsData } from './toSensorsData';

/** Asks a car how it is. What comes after the customer has turned to another car is dropped. */
export const readSensors = createAppAsyncThunk(
  'zentrik/readSensors',
  async (simId: string, { dispatch, getState }) => {
    const events = await getCarEvents(simId);
    const { vehicle, sensors } = getState().zentrikReducer;
    if (vehicle && String(vehicle.sim_id) !== simId) return;

    if (!events?.length) {
      if (sensors) dispatch(clearSensors());
      return;
    }
    const { event } = events[0];
    if (!event) return;
    const read = toSensorsData(event);
    const fields = Object.keys(read) as (keyof typeof read)[];
    if (!sensors || fields.some((field) => read[field] !== sensors[field])) dispatch(setSensors(read));
  },
);
