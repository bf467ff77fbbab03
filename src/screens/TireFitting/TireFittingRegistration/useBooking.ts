import { useState } from 'react';

import { getTirefitSlots, postTirefitMake } from '@/api/tireFitting';
import type { TireFittingSlot } from '@/api/tireFitting';
import type { ClockTime } from '@/base/days';
import type { InstantText } from '@/base/phoneTime';
import { useAction } from '@/shared/useAction';
import type { ActionProblem } from '@/shared/useAction';
import type { AppDispatch } from '@/store/RootState';
import { loadTireFitting } from '@/store/tireFitting/loadTireFitting';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import { readUTC } from '../dealerTime';

/** "already booked": the rent has another appointment. A list: the hour is taken, and these are left. */
type Outcome = 'booked' | 'already booked' | TireFittingSlot[];

type Handlers = {
  onBooked: () => void;
  onAlreadyBooked: () => void;
  onTaken: (slots: TireFittingSlot[]) => void;
  onFailed: (problem: ActionProblem) => void;
};

/** The customer may have left it under way: the next one waits, and finds what has come of it. */
let lastBooking: Promise<unknown> = Promise.resolve();

/** Books the hour that has been chosen. */
export function useBooking({ onBooked, onAlreadyBooked, onTaken, onFailed }: Handlers) {
  const dispatch = useAppDispatch();
  const { car, date, time } = useAppSelector((state) => state.tireFittingReducer);
  const [isBooked, setIsBooked] = useState(false);
  const { run, isRunning } = useAction(
    async () => {
      if (!car || !date || !time) return false;
      const booking = lastBooking.then(() => book(dispatch, car._id, date, time));
      lastBooking = booking.catch(() => undefined);
      return booking;
    },
    {
      onDone(outcome) {
        if (outcome === 'booked') {
          setIsBooked(true);
          onBooked();
        } else if (outcome === 'already booked') onAlreadyBooked();
        else if (outcome) onTaken(outcome);
      },
      onFailed,
    },
  );
  return { book: run, isBooking: isRunning, isBooked };
}

/**
 * The service says only yes or no, and its yes may be lost on the way. What it knows of the rent tells the rest: before,
 * so that nothing is booked twice, and after a no. `false`: nothing has been booked, or nobody knows.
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
