import { getActiveDrivings, getWaiting } from '@/api/driving';
import type { ActiveDriving, SessionVehicle } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { RouteParams } from '@/base/ScreenProps';
import { isTariffFreedom } from '@/base/tariffs';
import { getOwnRents } from '@/shared/rents/getOwnRents';
import { hasNextPart } from '@/shared/rents/hasNextPart';

/** What the payment has brought: a rent that waits for its start, or a longer one that is running. */
export type PaidRent = { isProlongation: boolean; vehicle?: SessionVehicle };

/**
 * Looks whether the service has made a rent of the order. Nothing as long as it hasn't, or can't be asked. A rent that
 * was there before counts only when the gateway has taken the money, and it is prolonged now.
 */
export async function askForPaidRent(
  { vehicleID, typeOrder }: RouteParams['Payment'],
  rentsBefore: ActiveDriving[],
  isPaid: boolean,
): Promise<PaidRent | undefined> {
  const answer = await getActiveDrivings();
  if (!isGoodAnswer(answer)) return undefined;

  const rents = getOwnRents(answer);
  const newRents = leaveOut(rentsBefore, rents);
  const isNew = newRents.length > 0;
  // Another car's rent that was prolonged before says nothing of this payment.
  const prolongedBefore = rentsBefore.filter((rent) => rent.vehicle_id !== vehicleID && isProlonged(rent));
  const changedRents = isPaid && !isNew ? leaveOut(prolongedBefore, rents) : newRents;
  const isProlongation = isTariffFreedom(typeOrder) && changedRents.some(isProlonged);
  if (!isNew && !isProlongation) return undefined;

  // An order names a kind of car: when somebody else was quicker, it has become another one than was offered. The rent
  // may also be that of an order which was left before: it is told all the same.
  const paid = newRents.find(({ vehicle_id }) => vehicle_id === vehicleID) ?? newRents.at(0);
  const waiting = await getWaiting(paid?.vehicle_id ?? vehicleID);
  return isGoodAnswer(waiting) ? { isProlongation, vehicle: waiting.vehicle } : undefined;
}

const leaveOut = (known: ActiveDriving[], rents: ActiveDriving[]) =>
  rents.filter(({ session_id: id }) => known.every((rent) => rent.session_id !== id));

const isProlonged = ({ type_order, status_session = [] }: ActiveDriving) =>
  isTariffFreedom(type_order) && hasNextPart(status_session);
