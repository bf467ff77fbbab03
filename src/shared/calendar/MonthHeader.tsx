/*
 * Draws the head of one month: its name, and under it a row of weekday names in equal columns.
 * `weekDayNames(1)` begins the row with Monday, as the calendar's weeks do. Without a month the
 * name stays empty while the weekdays are still drawn.
 */
import { StyleSheet, View } from 'react-native';
import { weekDayNames } from 'react-native-calendars/src/dateutils';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/**
 * All that is asked of a month is that it can write itself in a given format.
 */
type MonthHeaderProps = { month?: { toString: (format: string) => string } };

/** The month's name, and the weekdays above its days, which say their whole date themselves. */
export function MonthHeader({ month }: MonthHeaderProps) {
  useLocale(); // both names follow the language
  return (
    <View>
      <TextVelmora
        accessibilityRole="header"
        allowFontScaling={false}
        font="VelmoraSansHeadRegular"
        size={20}
        lineHeight={24}
        color={APP_COLORS.BLACK}
        style={styles.month}
      >
        {month?.toString('MMMM yyyy')}
      </TextVelmora>
      <View aria-hidden style={styles.week}>
        {weekDayNames(1).map((name: string) => (
          <TextVelmora
            key={name}
            allowFontScaling={false}
            font="VelmoraSansHeadBold"
            size={12}
            lineHeight={16}
            color={APP_COLORS.HEATHER}
            position="center"
            style={styles.weekday}
          >
            {name}
          </TextVelmora>
        ))}
      </View>
    </View>
  );
}

/**
 * Margins and line heights add up to 16 + 24 + 8 + 16 + 8 = 72, the `NAMES_HEIGHT` from which
 * `PeriodCalendar` works out its scrolling: change them together.
 */
const styles = StyleSheet.create({
  month: { marginTop: scaleHorizontal(16) },
  week: { flexDirection: 'row', marginVertical: scaleHorizontal(8) },
  weekday: { flex: 1 },
});
