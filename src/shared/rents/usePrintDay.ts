import { formatDateWithoutTime } from '@/base/days';
import { getDateWithOffset } from '@/base/phoneTime';
import type { InstantText } from '@/base/phoneTime';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';

/** Prints the day that an instant belongs to in the customer's city: 10.03.2026. Nothing for none. */
export function usePrintDay() {
  const timezone = useAppSelector(selectUserTimezone);
  return (instant?: InstantText) =>
    instant ? formatDateWithoutTime(getDateWithOffset(instant, timezone, true)) : '';
}
