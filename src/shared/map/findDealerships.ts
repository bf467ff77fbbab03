/*
 * Builds the search from the customer's place and sorts the answer by distance from that same
 * place. Without a position, the city centre serves for both.
 */
import { getParksFreedom } from '@/api/dealerships';
import type { DealershipSearch } from '@/api/dealerships';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { Coordinates } from '@platform/position.types';

import { sortDC } from './dealershipRules';
import { findCustomer } from './findCustomer';

/** Finds the customer first, then the dealerships around them. For `useAnswer`. */
export async function findDealerships(getSearch: (customer: Coordinates) => DealershipSearch) {
  const { place, whereabouts } = await findCustomer();
  const dealerships = await getParksFreedom(getSearch(place));
  // A bad answer goes back as it came, so callers must tell it from the sorted result.
  if (!isGoodAnswer(dealerships)) return dealerships;
  return { dealerships: sortDC(dealerships, place), whereabouts };
}
