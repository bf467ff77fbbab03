import { getActiveDrivings } from '@/api/driving';
import { getRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { endSession } from '@/api/rentEnd';
import type { VehicleId } from '@/api/VehicleId';

/** Whether a rent has ended; `undefined` as long as the service can't be asked. */
export async function hasEnded(sessionID: string): Promise<boolean | undefined> {
  const rents = await getActiveDrivings();
  return isGoodAnswer(rents) ? rents.every(({ session_id }) => session_id !== sessionID) : undefined;
}

/** Ends a rent. Only a refusal means that it goes on: without an answer, the service may end it a little later. */
export async function endRent(vehicleID: VehicleId, sessionID: string): Promise<boolean | undefined> {
  const answer = await endSession(vehicleID);
  if (isGoodAnswer(answer) && answer.session_id) return true;
  return (await hasEnded(sessionID)) || (getRefusal(answer) ? false : undefined);
}

/**
 * Puts aside the bill of an ended rent that asks for nothing. The service knows only the call that ends rents, and that
 * names a car: a rent that goes on must not be met by it. The bill then waits for a later start, as after a failure.
 */
export async function closeBill(vehicleID: VehicleId): Promise<void> {
  const rents = await getActiveDrivings();
  const isSafe =
    isGoodAnswer(rents) && rents.every(({ vehicle_id }) => vehicleID && vehicle_id !== vehicleID);
  if (isSafe) await endSession(vehicleID);
}
