import { fetchApi, sendApi } from './fetchApi';
import { manageCar } from './manageCar';
import { fetchMTA } from './manageMTA';
import { withNumbers } from './normalise';

// A command changes the car at once or not at all. It has worked when `isGoodAnswer` says so. The car's next telemetry
// shows what has changed.

export const startEngine = (simId: string) => manageCar('engStart/', simId);
export const stopEngine = (simId: string) => manageCar('engStop/', simId);
export const openDoor = (simId: string) => manageCar('door/open/', simId);
export const closeDoor = (simId: string) => manageCar('door/close/', simId);
export const openTrunk = (simId: string) => manageCar('openBag/', simId);
export const blinkLights = (simId: string) => manageCar('emergency/', simId);

/** What the car's telematics unit has reported. */
export type CarEvent = {
  event?: {
    /** Kilometres. */
    mileage?: number;
    /** Litres. */
    level_fuel_acp1?: number;
    /** Tenths of a volt. */
    voltage_onboart?: number;
    /** 1: locked. */
    ssc_carClosed_factory_control_panel?: number;
    /** 1: open. */
    ss_trunk_door_status?: number;
    /** 0: the engine is off. */
    speed_engine?: number;
    /** Both are only compared. */
    lastMessageTimestamp?: number | string;
    unixtime?: number | string;
  };
};

const withReadings = withNumbers(
  'mileage',
  'level_fuel_acp1',
  'voltage_onboart',
  'ssc_carClosed_factory_control_panel',
  'ss_trunk_door_status',
  'speed_engine',
);

/** The first event is the car's present state. A failure gives nothing. */
export async function getCarEvents(simId: string): Promise<CarEvent[] | undefined> {
  const events = await fetchMTA<CarEvent[]>('car/lastEvents', 'POST', { sim_id: [simId] });
  return Array.isArray(events) ? withReadings(events) : undefined;
}

/** @public No screen sends these. */
export const unlockEngine = (simId: string) => manageCar('engine/unlock/', simId),
  getEngineStatus = (fields: object) => fetchApi({ ...fields, method: 'vehicle/getEngineStatus' }),
  startStopEngine = (fields: object) => sendApi({ ...fields, method: 'vehicle/startStopEngine' });
