/*
 * Shows the paid car on the shared card, with the start of its rent as a translated sentence and
 * with no buttons, since nothing is left to pay.
 */
import type { PreBookedVehicle } from '@/api/client';
import { formatDateWithoutTime } from '@/base/days';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';

import { getDealerStart } from './nextCar';
import { NextCarCard } from './NextCarCard';

/** The next car is booked and paid. */
export function RentPrioritySuccess({ vehicle }: { vehicle: PreBookedVehicle }) {
  const { getLocale } = useLocale();
  // The user's own zone goes along with the car. If no start comes back, the card has no date
  // line.
  const start = getDealerStart(vehicle, useAppSelector(selectUserTimezone));
  return (
    <NextCarCard
      title="priority_rent_success"
      vehicle={vehicle}
      date={start && `${getLocale('priority_rent_start')} ${formatDateWithoutTime(start)}`}
    />
  );
}
