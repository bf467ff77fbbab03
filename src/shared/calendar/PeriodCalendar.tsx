import { useImperativeHandle, useRef } from 'react';
import type { Ref } from 'react';
import type {
  CalendarListImperativeMethods,
  CalendarListProps,
} from 'react-native-calendars/src/calendar-list';

import { addDays, addMonths, cityToday, daysBetween, readClock } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';

import { CALENDAR_THEME } from './CALENDAR_THEME';
import { CalendarListVelmora } from './CalendarListVelmora';
import { DayCell, DaysContext, WEEK_HEIGHT } from './DayCell';
import type { DayLook, DayShape } from './DayCell';

export type PeriodCalendarMethods = { scrollToDay: (day: ClockTime) => void };

type PeriodCalendarProps = Pick<CalendarListProps, 'futureScrollRange' | 'contentContainerStyle'> & {
  ref?: Ref<PeriodCalendarMethods>;
  /** Asked for every day whenever the calendar is drawn. */
  getLook: (day: ClockTime) => DayLook;
  onPress: (day: ClockTime) => void;
  shape?: DayShape;
};

/** The months in which a day or a period is chosen. Which days are free, and what a press does, is the screen's. */
export function PeriodCalendar({ ref, getLook, onPress, shape = 'round', ...rest }: PeriodCalendarProps) {
  const today = cityToday(useAppSelector(selectUserTimezone));
  const list = useRef<CalendarListImperativeMethods>(null);
  useImperativeHandle(ref, () => ({
    // The library thinks that all months are equally high: it only ever scrolls to a distance from the first one.
    scrollToDay: (day) => list.current?.scrollToDay(getFirstOfMonth(today), getScrollTop(today, day), true),
  }));
  return (
    <DaysContext value={{ today, getLook, onPress, shape }}>
      <CalendarListVelmora
        ref={list}
        current={today}
        dayComponent={DayCell}
        calendarHeight={NAMES_HEIGHT + 4 * WEEK_HEIGHT}
        theme={MONTH_THEME}
        {...rest}
      />
    </DaysContext>
  );
}

/** How far the months scroll for a day: down to the week before it, or to the name of its month. */
function getScrollTop(today: ClockTime, day: ClockTime) {
  let top = 0;
  let month = getFirstOfMonth(today);
  for (; month < getFirstOfMonth(day); month = addMonths(month, 1)) {
    const lastWeek = getWeek(addDays(addMonths(month, 1), -1));
    top += NAMES_HEIGHT + (lastWeek + 1) * WEEK_HEIGHT + SPACE_BELOW;
  }
  const week = getWeek(day);
  return week === 0 ? top : top + NAMES_HEIGHT + (week - 1) * WEEK_HEIGHT;
}

const getFirstOfMonth = (day: ClockTime): ClockTime => `${day.slice(0, 7)}-01`;

/** Counts the weeks of a month from 0. They begin with Monday. */
function getWeek(day: ClockTime) {
  const first = getFirstOfMonth(day);
  const daysBefore = (readClock(first).getUTCDay() + 6) % 7;
  return Math.floor((daysBefore + daysBetween(first, day)) / 7);
}

/** The month's name and the weekdays under it. */
const NAMES_HEIGHT = scaleHorizontal(72);
const SPACE_BELOW = scaleHorizontal(16);

/** For a month whose days are `DayCell`s. */
export const MONTH_THEME = {
  ...CALENDAR_THEME,
  'stylesheet.calendar-list.main': {
    calendar: { paddingHorizontal: scaleHorizontal(16), paddingBottom: SPACE_BELOW },
  },
  'stylesheet.calendar.main': {
    container: { backgroundColor: CALENDAR_THEME.calendarBackground },
    dayContainer: { flex: 1 },
    emptyDayContainer: { flex: 1 },
    week: { flexDirection: 'row' },
  },
  'stylesheet.calendar.header': {
    ...CALENDAR_THEME['stylesheet.calendar.header'],
    week: { flexDirection: 'row', justifyContent: 'space-around' },
  },
} as const;
