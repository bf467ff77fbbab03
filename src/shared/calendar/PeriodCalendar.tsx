import { useImperativeHandle, useRef, useState } from 'react';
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

/**
 * The months in which a day or a period is chosen, from the first week with a free day on. Which days are free, and what
 * a press does, is the screen's.
 */
export function PeriodCalendar({ ref, getLook, onPress, shape = 'round', ...rest }: PeriodCalendarProps) {
  const today = cityToday(useAppSelector(selectUserTimezone));
  const list = useRef<CalendarListImperativeMethods>(null);

  // Once found it stays: what becomes known later moves no day under the finger.
  const [opening, setOpening] = useState<ClockTime>();
  const found = opening ?? findOpening(today, getLook);
  if (found !== opening) setOpening(found);
  const first = found ?? today;

  useImperativeHandle(ref, () => ({
    // The library thinks that all months are equally high: it only ever scrolls to a distance from the first one.
    scrollToDay: (day) => list.current?.scrollToDay(getFirstOfMonth(first), getScrollTop(first, day), true),
  }));
  return (
    <DaysContext value={{ today, firstShown: getMonday(first), getLook, onPress, shape }}>
      <CalendarListVelmora
        key={getFirstOfMonth(first)} // the library never changes the months of a calendar that is open
        ref={list}
        current={first}
        dayComponent={DayCell}
        calendarHeight={NAMES_HEIGHT + 4 * WEEK_HEIGHT}
        theme={MONTH_THEME}
        {...rest}
      />
    </DaysContext>
  );
}

/** The first free day. The end of a rent that goes on with it stays in sight. */
function findOpening(today: ClockTime, getLook: (day: ClockTime) => DayLook) {
  const days = Array.from({ length: LONGEST_WAIT }, (_, count) => addDays(today, count));
  const free = days.find((day) => getLook(day).isFree);
  const before = free && addDays(free, -1);
  return before && getLook(before).place ? before : free;
}

/** Days in which even a car that has to be brought is there. */
const LONGEST_WAIT = 100;

/** How far the months scroll for a day: to its month's name, or down to the week before it if two or more lie between. */
function getScrollTop(first: ClockTime, day: ClockTime) {
  let top = 0;
  let month = getFirstOfMonth(first);
  let hiddenWeeks = getWeek(first);
  while (month < getFirstOfMonth(day)) {
    const next = addMonths(month, 1);
    const weeks = getWeek(addDays(next, -1)) + 1 - hiddenWeeks;
    top += NAMES_HEIGHT + weeks * WEEK_HEIGHT + SPACE_BELOW;
    [month, hiddenWeeks] = [next, 0];
  }
  const week = getWeek(day) - hiddenWeeks;
  if (week > 1) top += NAMES_HEIGHT + (week - 1) * WEEK_HEIGHT;
  return top || 1; // the library stays where it is for 0
}

const getFirstOfMonth = (day: ClockTime): ClockTime => `${day.slice(0, 7)}-01`;
export const getMonday = (day: ClockTime): ClockTime => addDays(day, -((readClock(day).getUTCDay() + 6) % 7));

/** Counts the weeks of a month from 0. */
const getWeek = (day: ClockTime) => Math.floor(daysBetween(getMonday(getFirstOfMonth(day)), day) / 7);

/** The month's name and the weekdays under it. */
const NAMES_HEIGHT = scaleHorizontal(72);
const SPACE_BELOW = scaleHorizontal(16);

/** For a month whose days are `DayCell`s. */
export const MONTH_THEME = {
  ...CALENDAR_THEME,
  'stylesheet.calendar-list.main': {
    calendar: { minHeight: 0, paddingHorizontal: scaleHorizontal(16), paddingBottom: SPACE_BELOW },
  },
  'stylesheet.calendar.main': {
    container: { backgroundColor: CALENDAR_THEME.calendarBackground },
    dayContainer: { flex: 1 },
    emptyDayContainer: { flex: 1 },
    week: { flexDirection: 'row' },
  },
} as const;
