/*
 * Draws a row of rating circles and, beside them, a text made of the driver's class and the day's
 * points. The circles follow rate and isEmpty, the text follows driverStatus, noVavova and
 * currentPoint. Neither half looks at the other, so for a day without a ride the caller sets both
 * isEmpty and noVavova.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import type { NewYearGameStatus } from '@/api/newYearGame';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { declOfNum } from '@/base/plurals';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

type NewYearGameRateDriverProps = {
  ratesCount?: number;
  /** How many circles are filled. */
  rate?: number;
  /**
   * Used directly as a locale key, so a new status needs a translation of the same name.
   */
  driverStatus?: NewYearGameStatus['driverStatus'];
  /** Every circle is hollow, whatever the rate: there was no ride to judge. */
  isEmpty?: boolean;
  /** Says so in place of the driver's class. */
  noVavova?: boolean;
  /** The day's points, which follow the class. */
  currentPoint?: number;
  containerInnerLeftStyle?: StyleProp<ViewStyle>;
};

/** How well somebody drives: five circles and the class. */
export function NewYearGameRateDriver({
  ratesCount = 5,
  rate = 5,
  driverStatus,
  isEmpty = false,
  noVavova = false,
  currentPoint,
  containerInnerLeftStyle,
}: NewYearGameRateDriverProps) {
  const { getLocale } = useLocale();
  // A full rate turns the circles GREEN_CYAN. With 3 of 5, three are SUMMER_SKY and the other two
  // ONAHAU.
  const filled = rate >= ratesCount ? APP_COLORS.GREEN_CYAN : APP_COLORS.SUMMER_SKY;
  const name = noVavova ? 'not_vavova_today' : driverStatus;
  // Zero points add nothing, just like absent ones. Otherwise declOfNum picks the form of the word
  // that fits the number, and the leading comma joins it to the class.
  const points = currentPoint
    ? `, ${currentPoint} ${declOfNum(currentPoint, [getLocale('points_1'), getLocale('points_2'), getLocale('points_3')])}`
    : '';
  // The hollow style must stay last in the list, since its white background has to override the
  // colour set by the rate.
  return (
    <View style={styles.row}>
      <View style={[styles.circles, containerInnerLeftStyle]}>
        {Array.from({ length: ratesCount }, (_, place) => (
          <View
            key={place}
            style={[
              styles.circle,
              { backgroundColor: place < rate ? filled : APP_COLORS.ONAHAU },
              isEmpty && styles.hollow,
            ]}
          />
        ))}
      </View>
      <TextVelmora
        font="VelmoraSansTextBold"
        size={14}
        lineHeight={17}
        color={APP_COLORS.DARK_GREY}
        style={styles.text}
      >
        {name && getLocale(name)}
        {points}
      </TextVelmora>
    </View>
  );
}

/**
 * The circles are pushed to the end of their part, which keeps them next to the text however wide
 * the row is.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(8) },
  circles: { flex: 0.9, flexDirection: 'row', justifyContent: 'flex-end', gap: scaleHorizontal(5) },
  circle: scaleCircle(16),
  hollow: { borderWidth: 1, borderColor: APP_COLORS.MAIN_DARK, backgroundColor: APP_COLORS.WHITE },
  text: { flex: 1.1 },
});
