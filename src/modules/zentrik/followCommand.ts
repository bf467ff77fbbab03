import type { CommandOutcome } from '@/api/getCommandOutcome';
import type { VehicleId } from '@/api/VehicleId';
import { createAppAsyncThunk } from '@/store/createAppAsyncThunk';
import { watchSignOut } from '@/store/watchSignOut';
import type { SensorsData } from '@/store/zentrik/zentrikSlice';
import type { LocaleKey } from '@packages/localisation';
import { sleep } from '@packages/ui-kit/sleep';

import { leaveLostCar } from './leaveLostCar';
import { readSensors } from './readSensors';

/** Milliseconds in which the car has to obey. */
const PATIENCE = 40000;
/** Milliseconds for which a question may hold back a warning. */
const LOOK_TIME = 5000;

export type Command = {
  /** What the car reports once it has obeyed. */
  part: 'isDoorsOpen' | 'isTrunkOpen' | 'isEngineStarted';
  wanted: boolean;
  outcome: Promise<CommandOutcome>;
  tell: (title: LocaleKey, message: LocaleKey) => unknown;
};

/** By car and part: nobody waits for what was wanted before. */
const newest = new Map<string, Command>();

/** The customer has ended the rent: whatever its car makes of a command is no concern of theirs any more. */
export function forgetCommands(vehicleID: VehicleId) {
  for (const place of newest.keys()) if (place.startsWith(`${vehicleID},`)) newest.delete(place);
}

/**
 * Waits for what the car in hand makes of a command, and tells the customer if that is not what they wanted: on whatever
 * page they are by then, but never the next customer.
 */
export const followCommand = createAppAsyncThunk(
  'zentrik/followCommand',
  async (command: Command, { dispatch, getState }) => {
    const { part, wanted } = command;
    const deadline = Date.now() + PATIENCE;
    const { vehicle, sensors: before } = getState().zentrikReducer;
    const simId = String(vehicle?.sim_id);
    const place = [vehicle?.id, simId, part].join();
    newest.set(place, command);
    const hasSignedOut = watchSignOut();
    const isAwaited = () => !hasSignedOut() && newest.get(place) === command;
    const tell: Command['tell'] = (...texts) => isAwaited() && command.tell(...texts);

    const ifNew = (sensors: SensorsData | null | void) =>
      sensors && sensors.lastMessageTimestamp !== before?.lastMessageTimestamp ? sensors : undefined;
    function getReport() {
      const { vehicle: inHand, sensors } = getState().zentrikReducer;
      return inHand?.sim_id === vehicle?.sim_id ? ifNew(sensors) : undefined;
    }
    /** Nobody else asks while the phone is locked, or once the customer has turned to another car. */
    const ask = async () =>
      isAwaited()
        ? ifNew(await Promise.race([dispatch(readSensors(simId)).unwrap(), sleep(LOOK_TIME)]))
        : undefined;

    // What was opened may be shut again by now: any report will do. Closed doors have to be reported as closed.
    const isClosing = part === 'isDoorsOpen' && !wanted;
    const isDone = (report?: SensorsData) => report && (!isClosing || report.isDoorsOpen === false);

    const outcome = await command.outcome;
    if (outcome === 'refused' || (outcome !== 'taken' && (await ask())?.[part] !== wanted)) {
      if (outcome !== 'lost' && (await leaveLostCar(vehicle?.id))) return;
      if (outcome === 'refused') return tell('error', 'retry_manage_car');
      tell('car_has_not_answered', 'car_may_still_obey');
      if (outcome === 'timedOut' && !isClosing) return;
    }

    while (!isDone(getReport()) && Date.now() < deadline) await sleep(1000);
    if (isDone(getReport()) || !isAwaited()) return;
    // Once the rent is over, the service tells nothing more of the car.
    const isOver = Promise.race([leaveLostCar(vehicle?.id), sleep(LOOK_TIME)]);
    if (!isDone(await ask()) && !(await isOver)) tell('attention_short', 'car_has_not_confirmed');
  },
);
