/*
 * Draws one month of the grid from what getMonths has worked out about it. The look picks the
 * colours and marks from a table, and the price is shown if there is one. Whether the month can be
 * pressed depends on canBeLast alone, not on the look. The cell keeps no state: a press goes to
 * the parent, which works out all months anew and hands them down.
 */
import Check from 'lucide-react-native/icons/check';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { StyleSheet, View } from 'react-native';
import XDate from 'xdate';

import { readClock } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { printPrice } from '@/shared/texts/printPrice';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import type { Month, MonthLook } from './getMonths';

/**
 * The parent cuts its rows by this number and the cell finds the start of a row by it, so both
 * must use the same one.
 */
export const MONTHS_IN_ROW = 3;

type MonthCellProps = { month: Month; onPress: () => void };

/** A month of a subscription. One that may become the last can be pressed. */
export function MonthCell({ month, onPress }: MonthCellProps) {
  const { lang } = useLocale();
  const { look, price, canBeLast } = month;
  const { fill, line, color, tick, hasMark } = looks[look];
  // Months 1, 4 and 7 begin a row and have no arrow, as 1, 4 and 7 % 3 are 1. A price of 0 is
  // still printed; only a missing one is left out.
  const content = (
    <>
      {month.number % MONTHS_IN_ROW !== 1 && (
        <View style={styles.arrow}>
          <Icon of={ChevronRight} size={12} color={APP_COLORS.GREY_2} />
        </View>
      )}
      <TextVelmora
        font={look === 'free' ? 'VelmoraSansTextRegular' : 'VelmoraSansTextMedium'}
        size={14}
        lineHeight={20}
        color={color}
        position="center"
      >
        {`${getShortMonth(month.start, lang)} - ${getShortMonth(month.end, lang)}`}
      </TextVelmora>
      {price !== undefined && (
        <TextVelmora look="caption" font="VelmoraSansTextBold" color={color} position="center">
          {printPrice(price)}
        </TextVelmora>
      )}
      {hasMark && <View style={styles.mark} />}
      {tick && (
        <View style={styles.tick}>
          <Icon of={Check} size={12} color={tick} />
        </View>
      )}
    </>
  );
  // A look without a line gets a border in its own fill, so that cells of all looks keep the same
  // border width.
  const style = [styles.cell, { backgroundColor: fill, borderColor: line ?? fill }];

  // A month that cannot be the last is plain content and no radio button for a screen reader
  // either.
  if (!canBeLast) return <View style={style}>{content}</View>;
  // The chosen month stays pressable, since a second press is what takes the choice back. Pressing
  // an added month makes the extension shorter.
  return (
    <Touchable accessibilityRole="radio" aria-checked={look === 'chosen'} style={style} onPress={onPress}>
      {content}
    </Touchable>
  );
}

/**
 * XDate is in UTC mode here, so the zone of the device does not move a day near midnight into
 * another month. A language of null becomes undefined, which leaves XDate its default.
 */
const getShortMonth = (day: ClockTime, lang: string | null) =>
  new XDate(readClock(day), true).toString('MMM', lang ?? undefined);

/**
 * These constants stand below the component but are read only when it renders, after the whole
 * module has run.
 */
const { WHITE, MAIN_DARK, VELMORA_BLUE, VERY_LIGHT_PINK } = APP_COLORS;

/**
 * Without a line the border takes the fill; tick is the colour of the check mark, and no colour
 * means no check mark.
 */
type Look = { fill: string; line?: string; color: string; tick?: string; hasMark?: boolean };
/**
 * The Record type makes the compiler ask for an entry here when MonthLook gets a new member.
 */
const looks: Record<MonthLook, Look> = {
  first: { fill: WHITE, line: VELMORA_BLUE, color: VELMORA_BLUE, tick: VELMORA_BLUE },
  paid: { fill: WHITE, line: VERY_LIGHT_PINK, color: MAIN_DARK, tick: MAIN_DARK },
  due: { fill: VERY_LIGHT_PINK, color: MAIN_DARK },
  last: { fill: VELMORA_BLUE, color: WHITE },
  formerLast: { fill: VERY_LIGHT_PINK, color: VELMORA_BLUE, hasMark: true },
  added: { fill: VERY_LIGHT_PINK, color: MAIN_DARK },
  chosen: { fill: VELMORA_BLUE, color: WHITE },
  free: { fill: WHITE, line: APP_COLORS.VERY_LIGHT_GRAY, color: MAIN_DARK },
};

/**
 * The arrow lies in the gap of 12 that the parent leaves between the cells of a row. Its offset of
 * -13 has to follow if that gap changes.
 */
const styles = StyleSheet.create({
  cell: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleHorizontal(4),
    height: scaleHorizontal(76),
    borderWidth: 1,
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
  },
  // Between this month and the one before.
  arrow: { position: 'absolute', left: scaleHorizontal(-13) },
  mark: {
    position: 'absolute',
    top: scaleHorizontal(8),
    right: scaleHorizontal(8),
    width: scaleHorizontal(6),
    height: scaleHorizontal(6),
    backgroundColor: VELMORA_BLUE,
  },
  tick: { position: 'absolute', top: scaleHorizontal(6), right: scaleHorizontal(6) },
});
