import { isTariffFreedom } from '@/base/tariffs';
import type { OrderState } from '@/store/order/orderSlice';

import { sortByStock } from './sortByStock';
import type { Stock } from './sortByStock';

/** The trims or colours that fit the order, those that can be had at once first. */
export function getOffers<Offer extends Stock>(
  offers: Offer[],
  {
    preorderInfoNotified,
    priorityRentAvailable,
    typeOrder,
  }: Pick<OrderState, 'preorderInfoNotified' | 'priorityRentAvailable' | 'typeOrder'>,
): Offer[] {
  const isPriority = priorityRentAvailable && isTariffFreedom(typeOrder);
  const fits = ({ availability, availability_preorder }: Offer) =>
    preorderInfoNotified
      ? availability_preorder > 0
      : availability > 0 || (isPriority && availability_preorder > 0);
  return sortByStock(offers.filter(fits));
}
