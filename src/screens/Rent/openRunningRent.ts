import { NavigationService } from '@/navigation/NavigationService';
import { setRentPhase } from '@/store/profile/setRentPhase';
import type { AppDispatch } from '@/store/RootState';

/** To the car that the customer drives. */
export const openRunningRent = () => (dispatch: AppDispatch) => {
  dispatch(setRentPhase('going'));
  NavigationService.resetRoot('RentGoing');
};
