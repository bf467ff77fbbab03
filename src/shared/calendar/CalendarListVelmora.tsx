/*
 * Wraps the library's month list with the app's theme and header, weeks that begin on Monday, and
 * no scrolling to months before the first. The remaining properties are spread last and so replace
 * these defaults. `current` is taken out beforehand, because an undefined one in the spread would
 * erase the fallback to today.
 */
import type { Ref } from 'react';
import CalendarList from 'react-native-calendars/src/calendar-list';
import type {
  CalendarListImperativeMethods,
  CalendarListProps,
} from 'react-native-calendars/src/calendar-list';

import { cityToday } from '@/base/days';
import { selectUserTimezone } from '@/store/profile/profileSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { CALENDAR_THEME } from './CALENDAR_THEME';
import { MonthHeader } from './MonthHeader';

/**
 * The ref travels in `rest` to the list.
 */
type CalendarListVelmoraProps = CalendarListProps & { ref?: Ref<CalendarListImperativeMethods> };

/** This month, as the clocks of the customer's city have it, and the two after it. Every setting can be changed. */
export function CalendarListVelmora({ current, ...rest }: CalendarListVelmoraProps) {
  const timezone = useAppSelector(selectUserTimezone);
  return (
    <CalendarList
      current={current ?? cityToday(timezone)}
      pastScrollRange={0}
      futureScrollRange={2}
      pagingEnabled={false}
      hideExtraDays
      markingType="period"
      firstDay={1}
      customHeader={MonthHeader}
      theme={CALENDAR_THEME}
      testID="calendar"
      {...rest}
    />
  );
}
