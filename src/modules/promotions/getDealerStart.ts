import type { PreBookedVehicle } from '@/api/client';
import { cityClock } from '@/base/days';
import type { ClockTime } from '@/base/days';

/** When the next rent starts, by the clocks of its dealership. Nothing while that is not known. */
export const getDealerStart = (preBooked: PreBookedVehicle['preBooked']): ClockTime | undefined =>
  preBooked?.date_start
    ? cityClock(preBooked.dealerTimezone ?? 0, new Date(preBooked.date_start * 1000))
    : undefined;
