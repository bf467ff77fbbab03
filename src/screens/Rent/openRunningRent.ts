import { NavigationService } from '@/navigation/NavigationService';
import { clearRentIsWait, setRentIsGoing } from '@/store/profile/profileSlice';
import type { AppDispatch } from '@/store/RootState';

/** To the car that the customer drives. */
export const openRunningRent = () => (dispatch: AppDispatch) => {
  dispatch(clearRentIsWait());
  dispatch(setRentIsGoing());
  NavigationService.resetRoot('RentGoing');
};
