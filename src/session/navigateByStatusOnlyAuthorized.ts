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
import { forgetRent } from '@/store/profile/forgetRent';
import { setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { watchSignOut } from '@/store/watchSignOut';

import { needBindCreditCard } from './needBindCreditCard';
import { openBill } from './openBill';
import { getRentPage, openRent } from './openRent';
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
  if (isGoodAnswer(answer)) openLastRent(answer, vehicleID);
  else navigationResetToHome();
}

const { CREATED, STARTED } = DRIVING_STATUSES;

/** Of several rents the one that was in hand before. While its car is being taken over, the customer chooses. */
function openLastRent(rents: ActiveDriving[], vehicleID: VehicleId) {
  const isOneOfSeveral = rents.length > 1;
  const rent = isOneOfSeveral ? rents.find(({ vehicle_id }) => vehicle_id === vehicleID) : rents[0];
  const status = rent?.status_session?.[0];
  if (isOneOfSeveral && status !== CREATED && status !== STARTED) return navigationResetToSwitchDrivingList();

  const page = getRentPage(status);
  if (rent && page) return dispatch(openRent(rent.vehicle_id, page));
  dispatch(forgetRent());
  if (rent) dispatch(setVehicleID(rent.vehicle_id));
  navigationResetToHome();
}
