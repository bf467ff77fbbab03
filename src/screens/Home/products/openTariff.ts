import { setProfileType } from '@/api/client';
import type { UserProfile } from '@/api/client';
import { isCompanyAccepted } from '@/base/accounts';
import {
  isTariffCountry,
  isTariffFreedom,
  isTariffFreedomVavova,
  isTariffVozodered,
  TARIFFS_IDS,
} from '@/base/tariffs';
import { NavigationService } from '@/navigation/NavigationService';

/** Opens the first step of a tariff's booking. The other tariffs have no way in from here. */
export function openTariff(id: string | null, profile: Partial<UserProfile>) {
  if (isTariffFreedom(id) && isCompanyAccepted(profile)) {
    void setProfileType('org'); // a rent of their own has made them a person
    NavigationService.navigate('OrgCatalogue');
  } else if (isTariffCountry(id))
    NavigationService.navigate('RentCalendarCountry', { typeOrder: TARIFFS_IDS.COUNTRY });
  else if (isTariffFreedom(id) || isTariffVozodered(id) || isTariffFreedomVavova(id))
    NavigationService.navigate('RentModelList');
}
