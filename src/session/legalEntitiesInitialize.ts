/*
 * Leads a company from the start to its first screen. The service is told of the organisation's
 * profile first; then the contract decides whether rents are asked about at all, and the rents
 * decide between a rent's page, the list and home. Both functions take a sign-out check before
 * they wait and leave quietly if it has fired, so that a late answer doesn't navigate over the
 * sign-out.
 */
import { setProfileType } from '@/api/client';
import type { UserProfile } from '@/api/client';
import { getDriving } from '@/api/driving';
import type { Driving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { isCompanyAccepted, isCompanyAwaited } from '@/base/accounts';
import { TARIFFS_IDS } from '@/base/tariffs';
import { navigationResetToSwitchDrivingList } from '@/navigation/navigationResetToSwitchDrivingList';
import { NavigationService } from '@/navigation/NavigationService';
import { forgetRent } from '@/store/profile/forgetRent';
import { clearRentIsGoing, clearRentIsWait, setVehicleID } from '@/store/profile/profileSlice';
import { store } from '@/store/store';
import { watchSignOut } from '@/store/watchSignOut';

import { askForRents } from './askForRents';
import { getRentPage, openRent } from './openRent';
import { withinTime } from './withinTime';

const { dispatch } = store;

/** The start of a company: its contract comes first, then its rent. */
export async function legalEntitiesInitialize(profile: Partial<UserProfile>) {
  const hasLeft = watchSignOut();
  await withinTime(setProfileType('org'));
  if (hasLeft()) return;

  // Only an accepted company gets as far as its rents. For the others the rent flags are cleared
  // before the waiting screen or home opens.
  if (isCompanyAccepted(profile)) return openCompanyRent();
  dispatch(clearRentIsWait());
  dispatch(clearRentIsGoing());
  NavigationService.reset(isCompanyAwaited(profile) ? 'LegalEntityPaymentWait' : 'HomeDrawer');
}

async function openCompanyRent() {
  const hasLeft = watchSignOut();
  const asked = await askForRents(); // the bill may be of a private rent
  if (!asked) return;
  const { rents = [] } = asked;
  // A single rent is taken for the company's, whatever it says.
  const own = rents.length > 1 ? rents.filter((rent) => rent.type_order === TARIFFS_IDS.LEGAL_ENTITY) : rents;
  // Two rents of other tariffs leave `own` empty and make this true. A single rent is always in
  // `own`, so there it stays false.
  const hasOnlyPrivateRents = rents.length > 0 && !own.length;
  // Comes before getDriving, which then asks about `rents[0]`, a private rent.
  if (hasOnlyPrivateRents) await withinTime(setProfileType('person'));

  const rent = own[0] ?? rents[0];
  const driving = rent && (await withinTime(getDriving(rent.vehicle_id)));
  if (hasLeft()) return;
  // Without an answer the rent may well go on: what is known of it stays.
  if (!asked.rents || (rent && !isGoodAnswer(driving))) return NavigationService.reset('HomeDrawer');

  // Without any rent this is an empty object, so both values are undefined.
  const { vehicle, status_session }: Partial<Driving> = isGoodAnswer(driving) ? driving : {};
  const page = getRentPage(status_session);
  // One of several rents is not opened on "RentDamages": it falls through to the list below, where
  // the others can be reached too.
  const isOneOfSeveral = rents.length > 1;
  if (vehicle && page && !(isOneOfSeveral && page === 'RentDamages'))
    return dispatch(openRent(vehicle.last_id, page));
  dispatch(forgetRent());
  if (vehicle) dispatch(setVehicleID(vehicle.last_id));
  if (page || hasOnlyPrivateRents) navigationResetToSwitchDrivingList();
  else NavigationService.reset('HomeDrawer');
}
