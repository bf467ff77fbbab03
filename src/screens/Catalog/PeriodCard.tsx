/*
 * Draws one subscription period as a pressable card: the number of months on top, the monthly
 * price below on a coloured arc. The caller settles through three flags whether the period is
 * offered, can be pressed and looks pale. The card only derives colours and wording from them and
 * from the period's plan.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import type { PeriodPlan } from '@/api/catalog';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import { declOfNum, getLocalizedDeclMonths } from '@/base/plurals';
import { Card } from '@/shared/cards/Card';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { SaleMark } from './SaleMark';

export type PeriodCardProps = {
  period: PeriodPlan;
  /** Without it there is no price either. */
  isOffered: boolean;
  /**
   * Only stops presses and changes no colour here. A period that isn't offered turns pale but
   * stays pressable unless this is set too.
   */
  isDisabled: boolean;
  /**
   * Takes the colour away but leaves the price, so a blocked period can still show what it costs.
   */
  isPale: boolean;
  onPress: () => void;
};

/** For how long a car can be subscribed, and what a month costs then. */
export function PeriodCard({ period, isOffered, isDisabled, isPale, onPress }: PeriodCardProps) {
  const { getLocale } = useLocale();
  const { pricePeriod, min_price, sale } = period;
  const { duration } = pricePeriod;
  // Not being offered is enough to look pale, whatever isPale says. The sale mark disappears with
  // the colour.
  const isUnavailable = isPale || !isOffered;
  const color = isUnavailable ? APP_COLORS.GREY_4 : APP_COLORS.MAIN_DARK;
  // For the text that lies on the arc; the other colour is for the text above it.
  const colorOnGround = isUnavailable ? APP_COLORS.TEXT_DARK_GRAY_3 : APP_COLORS.WHITE;
  // Six months take the gradient of 6 and a plain price; 12 months put "from" before the price. A
  // duration without a gradient of its own, such as 9, gets that of one month.
  return (
    <Card disabled={isDisabled} style={styles.card} onPress={onPress}>
      <View>
        <TextVelmora font="VelmoraSansHeadMedium" size={48} lineHeight={50} color={color}>
          {duration}
        </TextVelmora>
        <TextVelmora font="VelmoraSansHeadRegular" size={24} lineHeight={30} color={color}>
          {declOfNum(duration, getLocalizedDeclMonths())}
        </TextVelmora>
      </View>
      <Ground colors={isUnavailable ? PALE : (GRADIENTS[duration] ?? GRADIENTS[1])} />
      <TextVelmora look="cardTitle" color={colorOnGround} style={styles.price}>
        {isOffered ? (
          <>
            {duration === 12 && `${getLocale('from')}${NBSP}`}
            {printPrice(min_price)}
            <TextVelmora font="VelmoraSansTextRegular" size={10} color={colorOnGround}>
              {` /${NBSP}${getLocale('a_month')}`}
            </TextVelmora>
          </>
        ) : (
          getLocale('no_offers')
        )}
      </TextVelmora>
      {sale && !isUnavailable && <SaleMark style={styles.sale} />}
    </Card>
  );
}

/**
 * Shows just the top of a large circle. With its centre at y 452 and a radius of 420 it peaks at
 * 452 - 420 = 32, exactly where the gradient begins, and the gradient ends at the lower edge, 96.
 * The peak lies at x 58, left of the middle, so the arc falls to about y 36 on the left edge and
 * 45 on the right.
 */
function Ground({ colors: [from, to] }: { colors: readonly [string, string] }) {
  // Built from the first colour alone, so a first colour must belong to one gradient only. Two
  // pairs sharing it would get the same id.
  const id = `period${from}`;
  return (
    <Svg viewBox="0 0 162 96" style={styles.ground}>
      <Defs>
        <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1="0" y1="32" x2="0" y2="96">
          <Stop offset="0" stopColor={from} />
          <Stop offset="1" stopColor={to} />
        </LinearGradient>
      </Defs>
      <Circle cx="58" cy="452" r="420" fill={`url(#${id})`} />
    </Svg>
  );
}

/** The longer the time, the deeper the blue. */
const GRADIENTS: Record<number, readonly [string, string]> = {
  1: ['#02A0C8', '#0089AD'],
  3: ['#0092B8', '#007A9C'],
  6: ['#2F7FA8', '#2F5688'],
  12: ['#2F5688', '#002C5F'],
};
/**
 * Two equal stops give a flat colour without a separate way of drawing.
 */
const PALE = [APP_COLORS.VERY_LIGHT_PINK, APP_COLORS.VERY_LIGHT_PINK] as const;

/**
 * The card's width of 162 and the ground's height of 96 match the viewBox, and both use the
 * horizontal scale, so the arc keeps its shape.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    width: scaleHorizontal(162),
    minHeight: scaleHorizontal(180),
    borderRadius: scaleHorizontal(8),
    overflow: 'hidden',
  },
  ground: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: scaleHorizontal(96),
  },
  price: { marginTop: scaleHorizontal(32) },
  sale: { top: scaleHorizontal(12), right: scaleHorizontal(12) },
});
