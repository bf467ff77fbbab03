/*
 * Turns a chosen day into a start time and sends the priority order for it. A start that has
 * already passed is reported instead of booked, and the calendar opens again if the caller gave a
 * way to do so.
 */
import { toUnixSeconds } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { NavigationService } from '@/navigation/NavigationService';
import { tellPassedStart } from '@/shared/calendar/tellPassedStart';
import { useAction } from '@/shared/useAction';
import { sendPriorityOrder } from '@/store/order/sendPriorityOrder';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

/** Books the chosen car from a day after the present rent on, and leads back to that rent. */
export function useBookPriorityRent(openCalendar?: () => void) {
  const dispatch = useAppDispatch();
  const { getLocale } = useLocale();
  const timezone = useAppSelector(selectUserTimezone);
  // Success resets the navigation root, so going back can't return to the booking steps.
  const { run, isRunning } = useAction(
    async (start: number) => (await dispatch(sendPriorityOrder(String(start)))).payload,
    { onDone: () => NavigationService.resetRoot('RentGoing') },
  );

  function book(day: ClockTime) {
    // The day is read in the user's stored time zone, which may differ from that of the phone.
    const start = toUnixSeconds(day, timezone);
    if (tellPassedStart(start, 'monthly', getLocale)) openCalendar?.();
    else void run(start);
  }
  return { book, isBooking: isRunning };
}
