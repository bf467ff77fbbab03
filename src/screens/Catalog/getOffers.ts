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
  // Who may have both goes on seeing both, or a trim that is there would open an empty list of colours.
  const isPriority = priorityRentAvailable && isTariffFreedom(typeOrder);
  const showsStock = isPriority || !preorderInfoNotified;
  const showsPreorders = isPriority || preorderInfoNotified;
  const fits = ({ availability, availability_preorder }: Offer) =>
    (showsStock && availability > 0) || (showsPreorders && availability_preorder > 0);
  return sortByStock(offers.filter(fits));
}
