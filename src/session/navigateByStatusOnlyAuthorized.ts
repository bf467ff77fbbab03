import type { UserProfile } from '@/api/client';
import { getActiveDrivings } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { endSessionDebt } from '@/api/rentEnd';
import type { VehicleId } from '@/api/VehicleId';
import { DRIVING_STATUSES } from '@/base/rents';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { navigationResetToSwitchDrivingList } from '@/navigation/navigationResetToSwitchDrivingList';
import { NavigationService } from '@/navigation/NavigationService';
import {
  clearRentIsGoing,
  clearRentIsWait,
  clearSessionID,
  clearVehicleID,
  setRentIsWait,
  setVehicleID,
} from '@/store/profile/profileSlice';
import { setRentPhase } from '@/store/profile/setRentPhase';
import { store } from '@/store/store';
import { watchSignOut } from '@/store/watchSignOut';

import { needBindCreditCard } from './needBindCreditCard';
import { openBill } from './openBill';
import { withinTime } from './withinTime';

const { dispatch } = store;

/** The start of a registered person: an unpaid bill comes first, then the card, then the rent in hand. */
export async function navigateByStatusOnlyAuthorized(
  profile: Partial<UserProfile>,
  { vehicleID }: { vehicleID: VehicleId },
) {
  const hasLeft = watchSignOut();
  const [bills, answer] = await Promise.all([withinTime(endSessionDebt()), withinTime(getActiveDrivings())]);
  if (hasLeft()) return;

  const [bill] = isGoodAnswer(bills) ? bills : [];
  if (bill && openBill(bill)) return;
  if (needBindCreditCard(profile)) {
    NavigationService.reset('KYCCardValidation', { email: profile.email });
    return;
  }

  // Without an answer the rent may well go on: what is known of it stays.
  if (!isGoodAnswer(answer)) navigationResetToHome();
  else if (answer.length > 1) openLastRent(answer, vehicleID);
  else openOnlyRent(answer[0]);
}

function openOnlyRent(rent?: ActiveDriving) {
  if (rent?.vehicle_id !== store.getState().profile.vehicleID) dispatch(clearSessionID()); // of the rent before
  dispatch(rent ? setVehicleID(rent.vehicle_id) : clearVehicleID());

  switch (rent?.status_session?.[0]) {
    case DRIVING_STATUSES.STARTED:
      dispatch(setRentPhase('going'));
      return NavigationService.resetRoot('RentGoing');

    case DRIVING_STATUSES.CHECKING:
      return NavigationService.resetRoot('RentDamages');

    case DRIVING_STATUSES.WAIT_START:
      dispatch(setRentIsWait());
      return NavigationService.resetRoot('RentStart');

    case DRIVING_STATUSES.CREATED:
      dispatch(setRentIsWait());
      return NavigationService.resetRoot('RentStart', {
        screen: 'RentStartStack',
        params: { waiting: true, payment: false },
      });

    default:
      dispatch(clearRentIsWait());
      dispatch(clearRentIsGoing());
      return navigationResetToHome();
  }
}

/** Of several rents the one that was in hand before, else the customer chooses. */
function openLastRent(rents: ActiveDriving[], vehicleID: VehicleId) {
  const lastRent = rents.find(({ vehicle_id }) => vehicle_id === vehicleID);

  switch (lastRent?.status_session?.[0]) {
    case DRIVING_STATUSES.STARTED:
      return NavigationService.resetRoot('RentGoing');
    case DRIVING_STATUSES.CHECKING:
      return NavigationService.resetRoot('RentDamages');
    case DRIVING_STATUSES.CREATED:
      return NavigationService.resetRoot('RentStart');
    default:
      return navigationResetToSwitchDrivingList();
  }
}
