import { getModelList } from '@/api/dealerships';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { ClockTime } from '@/base/days';
import { toUnixSeconds } from '@/base/days';
import { USER_DEFAULT_REGION } from '@/base/regions';
import { findCustomer } from '@/shared/map/findCustomer';

import { isInCity, sortDealerships, sortModels } from './countryMapRules';

/** What is free for a period, and where the customer is. Meant for `useAnswer`. */
export async function findCars(from: ClockTime, till: ClockTime, timezone: number, city: string | null) {
  const [list, { place, whereabouts }] = await Promise.all([
    getModelList(toUnixSeconds(from, timezone), toUnixSeconds(till, timezone), city),
    findCustomer(),
  ]);
  if (!isGoodAnswer(list)) return list;

  const isFar = whereabouts !== 'unknown' && !isInCity(place, USER_DEFAULT_REGION);
  return {
    models: sortModels(list.models),
    dealerships: sortDealerships(list.dealerships),
    whereabouts: isFar ? 'far' : whereabouts,
    /** Out of town, the way to a dealership is of no interest. */
    customer: isFar || whereabouts === 'unknown' ? undefined : place,
  };
}
