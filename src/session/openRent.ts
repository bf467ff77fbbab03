import type { VehicleId } from '@/api/VehicleId';
import { DRIVING_STATUSES } from '@/base/rents';
import type { DrivingStatus } from '@/base/rents';
import { navigationResetToSwitchDrivingList } from '@/navigation/navigationResetToSwitchDrivingList';
import { NavigationService } from '@/navigation/NavigationService';
import { clearSessionID, setVehicleID } from '@/store/profile/profileSlice';
import { setRentPhase } from '@/store/profile/setRentPhase';
import type { AppDispatch, RootState } from '@/store/RootState';

type RentPage = 'RentStart' | 'RentDamages' | 'RentGoing';

const pages: Partial<Record<DrivingStatus, RentPage>> = {
  [DRIVING_STATUSES.CREATED]: 'RentStart',
  [DRIVING_STATUSES.WAIT_START]: 'RentStart',
  [DRIVING_STATUSES.CHECKING]: 'RentDamages',
  [DRIVING_STATUSES.STARTED]: 'RentGoing',
};

/** Where a rent leads by what it does now. Nowhere when it is over. */
export const getRentPage = (status?: DrivingStatus) => status && pages[status];

/** Takes a rent in hand. The inspection of a car has no menu: among several rents, their list lies below it. */
export const openRent =
  (vehicleID: VehicleId, page: RentPage, isOneOfSeveral = false) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (vehicleID !== getState().profile.vehicleID) dispatch(clearSessionID()); // of the rent before
    dispatch(setVehicleID(vehicleID));
    dispatch(setRentPhase(page === 'RentGoing' ? 'going' : 'waiting'));
    if (page === 'RentDamages' && isOneOfSeveral) {
      navigationResetToSwitchDrivingList();
      NavigationService.navigate(page);
    } else NavigationService.resetRoot(page);
  };
