/*
 * Draws a plan as a card of two halves: period and kilometres on the left, extras, price and
 * button on the right. Each part gets the whole plan and picks its own fields, and some render
 * nothing when theirs is missing. The press on the card hands the plan to the function from
 * TariffItemPressContext.
 */
import { use } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { TariffPlan } from '@/api/catalog';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { NBSP } from '@/base/NBSP';
import { numberWithSpace } from '@/base/numbers';
import { Card } from '@/shared/cards/Card';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { TariffItemPressContext } from './TariffItemPressContext';

/** A plan. All of it is one button, also where it looks like one. */
export function RentModelTariffSectionItem(plan: TariffPlan) {
  // Outside a provider the context's default applies, and a press does nothing.
  const { handleTariffItemPress } = use(TariffItemPressContext);
  return (
    <Card style={styles.item} onPress={() => handleTariffItemPress(plan)}>
      <View style={styles.left}>
        <Period {...plan} />
        <Mileage {...plan} />
        <OverLimit {...plan} />
      </View>
      <View style={styles.right}>
        <MileagePresent {...plan} />
        <MonthlyPayment {...plan} />
        <ButtonOrder />
      </View>
    </Card>
  );
}

/**
 * A size that is missing or 0 gives no line at all.
 */
function Period({ pricePeriodTypeSize }: TariffPlan) {
  const { getLocale } = useLocale();
  if (!pricePeriodTypeSize) return null;
  return (
    <TextVelmora font="VelmoraSansHeadRegular" size={18} lineHeight={24}>
      {`${pricePeriodTypeSize}${NBSP}${getLocale('monthss')}`}
    </TextVelmora>
  );
}

/**
 * The first figure is the total for the plan's whole period: 1500 a month over 6 months gives 9
 * 000. Without a period only the monthly figure is left. Boolean is needed because a bare 0 before
 * && would be rendered as text straight inside a View, which React Native refuses.
 */
function Mileage({ priceMileage, pricePeriodTypeSize }: TariffPlan) {
  const { getLocale } = useLocale();
  const print = (count: number) => withUnit(count, getLocale('km_short'));
  return (
    <View style={styles.columns}>
      {Boolean(pricePeriodTypeSize) && (
        <Value label="mileage_limit_per_year_2" color={APP_COLORS.VELMORA_BLUE}>
          {print(priceMileage * pricePeriodTypeSize)}
        </Value>
      )}
      <Value label="limit_per_month_2">{print(priceMileage)}</Value>
    </View>
  );
}

/**
 * The default of 0 applies when the price is undefined, so such a plan still shows a price per
 * kilometre. The no-break spaces go in last, over the whole text, so they also cover those around
 * the slash.
 */
function OverLimit({ priceFinePrice = 0 }: TariffPlan) {
  const { getLocale } = useLocale();
  return (
    <Value label="over_the_limit">
      {`${printPrice(priceFinePrice)} / ${getLocale('km_short')}`.replaceAll(' ', NBSP)}
    </Value>
  );
}

/**
 * Extra kilometres are shown only if there are some; 0 hides the label along with the number.
 */
function MileagePresent({ periodPriceYear }: TariffPlan) {
  const { getLocale } = useLocale();
  if (!periodPriceYear) return null;
  return (
    <Value label="additionally" color={APP_COLORS.VELMORA_BLUE}>
      {withUnit(periodPriceYear, getLocale('km_in_year_short'))}
    </Value>
  );
}

const MonthlyPayment = ({ min_price }: TariffPlan) => (
  <View>
    <TextVelmora size={10} lineHeight={14} locale="monthly_payment_2" />
    <TextVelmora look="cardTitle">{printPrice(min_price)}</TextVelmora>
  </View>
);

/**
 * Has no press handler of its own. The card around it takes the press, so a handler added here
 * would make a second button inside the first.
 */
const ButtonOrder = () => (
  <View style={styles.button}>
    <TextVelmora
      font="VelmoraSansHeadMedium"
      size={13}
      lineHeight={18}
      locale="book"
      color={APP_COLORS.WHITE}
    />
  </View>
);

type ValueProps = { label: LocaleKey; color?: string; children: ReactNode };

/**
 * A small label above its value. Without a color the text is passed undefined and keeps its usual
 * one.
 */
const Value = ({ label, color, children }: ValueProps) => (
  <View style={styles.value}>
    <TextVelmora size={10} lineHeight={14} locale={label} />
    <TextVelmora font="VelmoraSansTextMedium" size={14} lineHeight={20} color={color}>
      {children}
    </TextVelmora>
  </View>
);

/**
 * Replaces each space, those between the digits as well as the one before the unit, so that a
 * figure like 9 000 km isn't torn apart at the end of a line.
 */
const withUnit = (count: number, unit: string) => `${numberWithSpace(count)} ${unit}`.replaceAll(' ', NBSP);

/**
 * The card's own padding is 0 and each half brings its own, which lets the pink of the left half
 * reach the edge. Hiding the overflow then cuts that colour to the rounded corners.
 */
const styles = StyleSheet.create({
  item: { flexDirection: 'row', padding: 0, borderRadius: BORDER_RADIUS_BOX_DEFAULT, overflow: 'hidden' },
  left: {
    justifyContent: 'space-between',
    gap: scaleHorizontal(8),
    width: '53%',
    padding: scaleHorizontal(12),
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  right: {
    flex: 1,
    justifyContent: 'space-between',
    gap: scaleHorizontal(8),
    padding: scaleHorizontal(12),
  },
  columns: { flexDirection: 'row', gap: scaleHorizontal(8) },
  value: { flexShrink: 1, flexGrow: 1 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(36),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
});
