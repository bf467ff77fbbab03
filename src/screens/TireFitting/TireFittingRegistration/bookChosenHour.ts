import { getTirefitSlots, postTirefitMake } from '@/api/tireFitting';
import type { TireFittingSlot } from '@/api/tireFitting';
import type { ClockTime } from '@/base/days';
import type { InstantText } from '@/base/phoneTime';
import type { AppDispatch, RootState } from '@/store/RootState';
import { loadTireFitting } from '@/store/tireFitting/loadTireFitting';

import { readUTC } from '../dealerTime';

/** "already booked": the rent has another appointment. A list: the hour is taken, and these are left. */
type Outcome = 'booked' | 'already booked' | TireFittingSlot[];

/** The customer may have left it under way: the next one waits, and finds what has come of it. */
let lastBooking: Promise<unknown> = Promise.resolve();

/** `false`: nothing has been booked, or nobody knows. */
export async function bookChosenHour(dispatch: AppDispatch, getState: () => RootState) {
  const { car, date, time } = getState().tireFittingReducer;
  if (!car || !date || !time) return false;
  const booking = lastBooking.then(() => book(dispatch, car._id, date, time));
  lastBooking = booking.catch(() => undefined);
  return booking;
}

/**
 * The service says only yes or no, and its yes may be lost on the way. What it knows of the rent tells the rest: before,
 * so that nothing is booked twice, and after a no.
 */
async function book(
  dispatch: AppDispatch,
  rentId: string,
  day: ClockTime,
  time: InstantText,
): Promise<Outcome | false> {
  const instant = readUTC(time).getTime();

  async function findAppointment() {
    const appointment = await dispatch(loadTireFitting(rentId)).unwrap();
    if (!appointment) return appointment;
    const { preDate } = appointment.ticket?.metadata ?? {};
    return preDate && readUTC(preDate).getTime() === instant ? 'booked' : 'already booked';
  }

  const before = await findAppointment();
  if (before !== null) return before ?? false;

  if (await postTirefitMake(rentId, `${new Date(instant).toISOString().slice(0, 19)}Z`)) {
    void dispatch(loadTireFitting(rentId)); // for the tile
    return 'booked';
  }
  const after = await findAppointment();
  if (after !== null) return after ?? false;

  const slots = await getTirefitSlots(rentId, day);
  const isTaken =
    Array.isArray(slots) && !slots.some(({ dateTime, availability }) => dateTime === time && availability);
  return isTaken && slots;
}
