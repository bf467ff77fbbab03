import { setProfileType } from '@/api/client';
import type { UserProfile } from '@/api/client';
import { getActiveDrivings, getDriving } from '@/api/driving';
import type { Driving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { isCompanyAccepted, isCompanyAwaited } from '@/base/accounts';
import { DRIVING_STATUSES } from '@/base/rents';
import { TARIFFS_IDS } from '@/base/tariffs';
import { NavigationService } from '@/navigation/NavigationService';
import {
  clearRentIsGoing,
  clearRentIsWait,
  clearVehicleID,
  setVehicleID,
} from '@/store/profile/profileSlice';
import { setRentPhase } from '@/store/profile/setRentPhase';
import { store } from '@/store/store';
import { watchSignOut } from '@/store/watchSignOut';

import { withinTime } from './withinTime';

const { dispatch } = store;

/** The start of a company: its contract comes first, then its rent. */
export async function legalEntitiesInitialize(profile: Partial<UserProfile>) {
  const hasLeft = watchSignOut();
  await withinTime(setProfileType('org'));
  if (hasLeft()) return;

  if (isCompanyAccepted(profile)) return openCompanyRent(profile.type);
  dispatch(clearRentIsWait());
  dispatch(clearRentIsGoing());
  NavigationService.reset(isCompanyAwaited(profile) ? 'LegalEntityPaymentWait' : 'HomeDrawer');
}

async function openCompanyRent(profileType: UserProfile['type']) {
  const hasLeft = watchSignOut();
  const answer = await withinTime(getActiveDrivings());
  if (hasLeft()) return;
  const rents = isGoodAnswer(answer) ? answer : [];
  // A single rent is taken for the company's, whatever it says.
  const own = rents.length > 1 ? rents.filter((rent) => rent.type_order === TARIFFS_IDS.LEGAL_ENTITY) : rents;
  const hasOnlyPrivateRents = rents.length > 0 && !own.length;
  if (hasOnlyPrivateRents) {
    dispatch(clearVehicleID());
    await withinTime(setProfileType('person'));
  }

  const rent = own[0] ?? rents[0];
  const driving = rent && (await withinTime(getDriving(rent.vehicle_id)));
  if (hasLeft()) return;
  // Without an answer the rent may well go on: what is known of it stays.
  if (!isGoodAnswer(answer) || (rent && !isGoodAnswer(driving))) return NavigationService.reset('HomeDrawer');

  const { vehicle, status_session }: Partial<Driving> = isGoodAnswer(driving) ? driving : {};
  dispatch(vehicle ? setVehicleID(vehicle.last_id) : clearVehicleID());
  switch (vehicle && status_session) {
    case DRIVING_STATUSES.CREATED:
    case DRIVING_STATUSES.WAIT_START:
      dispatch(setRentPhase('waiting'));
      return NavigationService.reset('RentStart', { vehicleID: vehicle?.last_id, profileType });

    case DRIVING_STATUSES.CHECKING:
      dispatch(setRentPhase('waiting'));
      return NavigationService.reset('RentDamages');

    case DRIVING_STATUSES.STARTED:
      dispatch(setRentPhase('going'));
      return NavigationService.reset('RentGoing');

    default:
      dispatch(clearRentIsWait());
      dispatch(clearRentIsGoing());
      return NavigationService.reset(hasOnlyPrivateRents ? 'SwitchDrivingList' : 'HomeDrawer');
  }
}
