import { getCarEvents } from '@/api/carControl';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { setSensors } from '@/store/zentrik/zentrikSlice';

import { toSensorsData } from './toSensorsData';

/** Asks a car how it is. The key shows it if that is the car in hand. A lost answer leaves what is known. */
export const readSensors = createAppAsyncThunk(
  'zentrik/readSensors',
  async (simId: string, { dispatch, getState }) => {
    const event = (await getCarEvents(simId))?.[0]?.event;
    if (!event) return undefined;
    const read = toSensorsData(event);
    const { vehicle, sensors } = getState().zentrikReducer;
    const fields = Object.keys(read) as (keyof typeof read)[];
    const isNew = !sensors || fields.some((field) => read[field] !== sensors[field]);
    if (isNew && (!vehicle || String(vehicle.sim_id) === simId)) dispatch(setSensors(read));
    return read;
  },
);
