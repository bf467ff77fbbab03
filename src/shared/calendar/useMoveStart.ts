import { moveStart } from '@/api/driving';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { useAppSelector } from '@/store/useAppSelector';

/** Moves the start of the booked rent. The waiting screen opens afresh and shows where it stands now. */
export function useMoveStart() {
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  return useAction((start: string) => moveStart(vehicleID, start), {
    onDone: () => NavigationService.resetRoot('RentStart'),
  });
}
