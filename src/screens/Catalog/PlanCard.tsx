/*
 * Translates a catalog plan into the props of TariffCard and adds the gift kilometres if the
 * profile has a year gift.
 */
import type { ComponentProps } from 'react';

import type { TariffPlan } from '@/api/catalog';
import { useAppSelector } from '@/store/useAppSelector';

import { TariffCard } from './TariffCard';

/**
 * Callers can set only these four; the remaining values come from the plan.
 */
type PlanCardProps = { plan: TariffPlan } & Pick<
  ComponentProps<typeof TariffCard>,
  'totalLabel' | 'strength' | 'children' | 'onPress'
>;

/** A plan of the catalog, with the kilometres that a faithful customer gets on top. */
export function PlanCard({ plan, ...rest }: PlanCardProps) {
  // The profile decides only whether there is a gift; its size is the plan's periodPriceYear,
  // otherwise 0.
  const hasYearGift = useAppSelector(({ profile }) => Boolean(profile.origin.yearGift));
  return (
    <TariffCard
      {...rest}
      months={plan.pricePeriodTypeSize}
      mileage={plan.priceMileage}
      finePrice={plan.priceFinePrice}
      price={plan.min_price}
      giftMileage={hasYearGift ? plan.periodPriceYear : 0}
    />
  );
}
