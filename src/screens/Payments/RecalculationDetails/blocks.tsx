/*
 * Renders the cost blocks of a recalculation, for mileage, days and fuel, as titled groups of
 * rows. Each takes its part of the debt's details as props, and the days and fuel blocks decide
 * for themselves whether there is anything to show.
 */
import { View } from 'react-native';

import type { DebtRecord } from '@/api/fines';
import { numberWithSpace } from '@/base/numbers';
import { printKilometres } from '@/shared/texts/printKilometres';
import { printPrice } from '@/shared/texts/printPrice';
import { useLocale } from '@packages/localisation';

import { FineRecalculationRow } from '../FineRecalculationRow';
import { BlockTitle } from './BlockTitle';

/**
 * Takes away the optionality of details and of its parts, so that a part can be looked up as a
 * props type. It reaches one level deep: optional fields within a part stay optional.
 */
type Details = Required<NonNullable<DebtRecord['details']>>;

/**
 * A debt of 0 drops the price row but keeps the limit, the overrun and the rate. Boolean() matters
 * here: a bare 0 would be rendered as text inside a View.
 */
export function MileageBlock({ mileage_limit, over_limit, price, debt }: Details['mileage']) {
  const { getLocale } = useLocale();
  return (
    <View>
      <BlockTitle title="mileage_recalculation_title" />
      <FineRecalculationRow title="included_mileage_limit" text={printKilometres(mileage_limit, getLocale)} />
      <FineRecalculationRow title="overmileage" text={printKilometres(over_limit, getLocale)} />
      <FineRecalculationRow title="overmileage_cost" text={`${printPrice(price)}/${getLocale('km_short')}`} />
      {Boolean(debt) && <FineRecalculationRow title="price" text={printPrice(debt)} />}
    </View>
  );
}

/**
 * Depends on count and not on debt: 2 days without a debt still show, with a price of 0, while 0
 * days show nothing.
 */
export const DaysBlock = ({ count, debt = 0 }: Partial<Details['days']>) =>
  count ? (
    <View>
      <BlockTitle title="additional_days_title" />
      <FineRecalculationRow title="days_over_paid_amount" text={count} />
      <FineRecalculationRow title="price" text={printPrice(debt)} />
    </View>
  ) : null;

/**
 * Depends on debt and not on the fuel spent: 10 units spent with a debt of 0 leave the block out.
 */
export const FuelBlock = ({ start, end, fuelSpent, price = 0, debt }: Partial<Details['gasoline']>) =>
  debt ? (
    <View>
      <BlockTitle title="gasoline_recalculation_title" />
      <FineRecalculationRow title="on_session_start" text={numberWithSpace(start)} />
      <FineRecalculationRow title="on_session_end" text={numberWithSpace(end)} />
      <FineRecalculationRow title="fuel_spent" text={numberWithSpace(fuelSpent)} />
      <FineRecalculationRow title="price_for_unit" text={printPrice(price)} />
      <FineRecalculationRow title="price" text={printPrice(debt)} />
    </View>
  ) : null;
