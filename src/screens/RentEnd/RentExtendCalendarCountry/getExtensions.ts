import type { ProlongateInfo } from '@/api/prolongation';
import { daysBetween, toDay } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { SUBSCRIPTION_EXTEND_STATUSES } from '@/base/rents';
import { SESSION_TYPES } from '@/base/tariffs';

export type Extension = {
  /** By so many days the rent gets longer. */
  days: number;
  /** Of each of them. */
  price: number;
};

type Terms = Pick<ProlongateInfo, 'countryItems' | 'countryPrices'>;
type PaidPeriod = { date_start: ClockTime; date_end: ClockTime };

/** What each possible last day of a rent comes to. The service has to offer it and to name its price. */
export function getExtensions(
  { countryItems, countryPrices }: Terms,
  { date_start, date_end }: PaidPeriod,
): Map<ClockTime, Extension> {
  const extensions = new Map<ClockTime, Extension>();
  for (const { dts, status } of countryItems) {
    const day = toDay(dts);
    const days = daysBetween(toDay(date_end), day);
    const band = findBand(daysBetween(toDay(date_start), day));
    if (status === SUBSCRIPTION_EXTEND_STATUSES.POSSIBLE && days > 0 && band)
      extensions.set(day, { days, price: band.price });
  }
  return extensions;

  /** The longer a rent is in all, the less its further days cost. The longest rents have no limit. */
  function findBand(length: number) {
    return countryPrices.find(
      ({ type, period: [least, most] }) =>
        least <= length && (length <= most || type === SESSION_TYPES.DAY_14_30),
    );
  }
}
