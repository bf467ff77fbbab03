import { DELIVERY_DEALERS } from '@/base/dealerships';
import type { NearDealership } from '@/shared/map/dealershipRules';

/** Kilometres that a car is brought. */
const DELIVERY_RADIUS = 20;

const codes = Object.values(DELIVERY_DEALERS).flatMap((dealer) =>
  typeof dealer === 'string' ? [dealer] : Object.values(dealer),
);

/** Whether this dealership brings cars to the address that its distance is measured from. */
export const deliversThere = ({ enum: code, distance }: NearDealership): boolean =>
  codes.includes(code) && distance < DELIVERY_RADIUS;
