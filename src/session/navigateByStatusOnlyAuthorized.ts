import type { UserProfile } from '@/api/client';
import type { ActiveDriving } from '@/api/driving';
import type { VehicleId } from '@/api/VehicleId';
import { DRIVING_STATUSES } from '@/base/rents';
import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { navigationResetToSwitchDrivingList } from '@/navigation/navigationResetToSwitchDrivingList';
import { NavigationService } from '@/navigation/NavigationService';
import { forgetRent } from '@/store/profile/forgetRent';
import { setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';

import { askForRents } from './askForRents';
import { needBindCreditCard } from './needBindCreditCard';
import { getRentPage, openRent } from './openRent';

const { dispatch } = store;

/** The start of a registered person: an unpaid bill comes first, then the card, then the rent in hand. */
export async function navigateByStatusOnlyAuthorized(
  profile: Partial<UserProfile>,
  { vehicleID }: { vehicleID: VehicleId },
) {
  const asked = await askForRents();
  if (!asked) return;
  if (needBindCreditCard(profile)) {
    NavigationService.reset('KYCCardValidation', { email: profile.email });
    return;
  }

  // Without an answer the rent may well go on: what is known of it stays.
  if (asked.rents) openLastRent(asked.rents, vehicleID);
  else navigationResetToHome();
}

const { CREATED, STARTED } = DRIVING_STATUSES;

/** Of several rents the one that was in hand before. While its car is being taken over, the customer chooses. */
function openLastRent(rents: ActiveDriving[], vehicleID: VehicleId) {
  const isOneOfSeveral = rents.length > 1;
  const rent = isOneOfSeveral ? rents.find(({ vehicle_id }) => vehicle_id === vehicleID) : rents[0];
  const status = rent?.status_session[0];
  if (isOneOfSeveral && status !== CREATED && status !== STARTED) return navigationResetToSwitchDrivingList();

  const page = getRentPage(status);
  if (rent && page) return dispatch(openRent(rent.vehicle_id, page));
  dispatch(forgetRent());
  if (rent) dispatch(setVehicleID(rent.vehicle_id));
  navigationResetToHome();
}
