import { toUnixSeconds } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { sendPriorityOrder } from '@/store/order/sendPriorityOrder';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** Books the chosen car from a day after the present rent on, and leads back to that rent. */
export function useBookPriorityRent() {
  const dispatch = useAppDispatch();
  const timezone = useAppSelector(selectUserTimezone);
  return useAction(
    async (start: ClockTime) =>
      (await dispatch(sendPriorityOrder(String(toUnixSeconds(start, timezone))))).payload,
    { onDone: () => NavigationService.resetRoot('RentGoing') },
  );
}
