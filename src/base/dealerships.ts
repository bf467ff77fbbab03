import { settings } from '@platform/settings';

const [first, second, third, fourth, fifthNorth, fifthSouth] = settings.DELIVERY_DEALERS.split(',');

/** Codes of the dealerships that bring cars to an address. The fifth dealer does so from two sites. */
export const DELIVERY_DEALERS = {
  FIRST: first,
  SECOND: second,
  THIRD: third,
  FOURTH: fourth,
  FIFTH: { NORTH: fifthNorth, SOUTH: fifthSouth },
};
