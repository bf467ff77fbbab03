/*
 * Translates the app's colours and fonts into the theme keys of react-native-calendars, for
 * `CalendarListVelmora` to pass on. It is built once when the module loads, so the list gets the
 * same object on each render and the scaled sizes are fixed from then on. The nested stylesheet
 * key overrides the library's own list styles to inset the months at both sides. `Record<string,
 * unknown>` admits keys like that one, at the price that a misspelt key goes unnoticed by the
 * compiler.
 */
import type { CalendarListProps } from 'react-native-calendars/src/calendar-list';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { scaleFontSize, scaleHorizontal } from '@packages/scaling';

/**
 * The theme takes family and weight under separate keys, so change both when swapping a font.
 */
const { VelmoraSansTextBold, VelmoraSansTextRegular, VelmoraSansHeadBold, VelmoraSansHeadRegular } =
  velmoraTextFont;

/** The look of the month calendars. */
export const CALENDAR_THEME = {
  arrowColor: APP_COLORS.VELMORA_BLUE_2,
  backgroundColor: APP_COLORS.WHITE,
  calendarBackground: APP_COLORS.WHITE,
  dayTextColor: APP_COLORS.VERY_LIGHT_GRAY_3,
  dotColor: APP_COLORS.VELMORA_BLUE_2,
  indicatorColor: APP_COLORS.VERY_LIGHT_PINK,
  monthTextColor: APP_COLORS.BLACK,
  selectedDayBackgroundColor: APP_COLORS.VELMORA_BLUE_2,
  selectedDayFontFamily: VelmoraSansTextBold.fontFamily,
  selectedDayFontWeight: VelmoraSansTextBold.fontWeight,
  selectedDayTextColor: APP_COLORS.WHITE,
  selectedDotColor: APP_COLORS.WHITE,
  textDayFontFamily: VelmoraSansTextRegular.fontFamily,
  textDayFontWeight: VelmoraSansTextRegular.fontWeight,
  textDayFontSize: scaleFontSize(18),
  textDayHeaderFontFamily: VelmoraSansHeadBold.fontFamily,
  textDayHeaderFontWeight: VelmoraSansHeadBold.fontWeight,
  textDayHeaderFontSize: scaleFontSize(12),
  textDisabledColor: APP_COLORS.VERY_LIGHT_GRAY_3,
  textMonthFontFamily: VelmoraSansHeadRegular.fontFamily,
  textMonthFontWeight: VelmoraSansHeadRegular.fontWeight,
  textMonthFontSize: scaleFontSize(20),
  textSectionTitleColor: APP_COLORS.HEATHER,
  todayTextColor: APP_COLORS.VELMORA_BLUE,
  'stylesheet.calendar-list.main': {
    calendar: { paddingLeft: scaleHorizontal(16), paddingRight: scaleHorizontal(16) },
  },
} satisfies CalendarListProps['theme'] & Record<string, unknown>;
