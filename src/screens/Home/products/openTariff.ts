import {
  isTariffCountry,
  isTariffFreedom,
  isTariffFreedomVavova,
  isTariffVozodered,
  TARIFFS_IDS,
} from '@/base/tariffs';
import { NavigationService } from '@/navigation/NavigationService';

/** Opens the first step of a tariff's booking. The other tariffs have no way in from here. */
export function openTariff(id: string | null) {
  if (isTariffCountry(id))
    NavigationService.navigate('RentCalendarCountry', { typeOrder: TARIFFS_IDS.COUNTRY });
  else if (isTariffFreedom(id) || isTariffVozodered(id) || isTariffFreedomVavova(id))
    NavigationService.navigate('RentModelList');
}
