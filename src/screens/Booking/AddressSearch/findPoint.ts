import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getOrganizationInfo } from '@/api/organizations';
import type { OrganizationInfoSuggestion } from '@/api/organizations';
import { LEGACY_ENTITY_REQUEST_TYPE } from '@/base/accounts';

export async function getAddresses(query: string) {
  const found = await getOrganizationInfo(LEGACY_ENTITY_REQUEST_TYPE.ADDRESS, query);
  return isGoodAnswer(found) ? found.filter(({ value, data }) => value && data) : found;
}

/** Where a chosen address lies. `false`: the service doesn't know. */
export async function findPoint({ value }: OrganizationInfoSuggestion) {
  const found = await getAddresses(`${value} `);
  if (!isGoodAnswer(found)) return found;
  let [place] = found;
  if (found.length > 1) {
    // Several fit: "кв", a flat, asks for the house that holds them.
    const houses = await getAddresses(`${value}  кв `);
    if (isGoodAnswer(houses) && houses.length > 0) [place] = houses;
  }
  const { geo_lat, geo_lon } = place?.data ?? {};
  if (!geo_lat || !geo_lon) return false;
  return { latitude: Number(geo_lat), longitude: Number(geo_lon), address: place.value };
}
