import { getCarEvents } from '@/api/carControl';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { setSensors } from '@/store/zentrik/zentrikSlice';

import { toSensorsData } from './toSensorsData';

/** Asks a car how it is. The key shows it if that is the car in hand. Only a lost answer leaves what is known. */
export const readSensors = createAppAsyncThunk(
  'zentrik/readSensors',
  async (simId: string, { dispatch, getState }) => {
    const events = await getCarEvents(simId);
    const { vehicle, sensors } = getState().zentrikReducer;
    const isInHand = !vehicle || String(vehicle.sim_id) === simId;
    // Nothing is known any more, but this is no new report: no command is done by it.
    if (isInHand && sensors && events?.length === 0)
      dispatch(setSensors(toSensorsData({ lastMessageTimestamp: sensors.lastMessageTimestamp })));
    const event = events?.[0]?.event;
    if (!event) return undefined;
    const read = toSensorsData(event);
    const fields = Object.keys(read) as (keyof typeof read)[];
    const isNew = !sensors || fields.some((field) => read[field] !== sensors[field]);
    if (isInHand && isNew) dispatch(setSensors(read));
    return read;
  },
);
