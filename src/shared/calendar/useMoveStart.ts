import { moveStart } from '@/api/driving';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

/** Moves the start of the booked rent. The waiting screen opens afresh and shows where it stands now. */
export function useMoveStart() {
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const { getLocale } = useLocale();
  return useAction((start: string) => moveStart(vehicleID, start), {
    onDone: () => NavigationService.resetRoot('RentStart'),
    onFailed(problem, refusal) {
      if (problem === 'offline') toast.show(getLocale('no_internet'));
      else toast.show(getLocale(refusal ? 'start_has_not_moved' : 'start_may_have_moved'));
    },
  });
}
