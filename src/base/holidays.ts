import { addDays, readClock, toDay } from './days';
import type { ClockTime } from './days';
import { modifyMonthEnglish, modifyMonthRussian } from './months';

/** What the notice about closed days says: the days themselves and the first open one. */
export type HolidayDatesText = { allDates: string; finishDate: string };

/** Whether a rent may start on this day, which the backend's list of closed days decides. */
export const checkForHolidays = (day: ClockTime | Date, restrictedDays: readonly ClockTime[]): boolean =>
  !restrictedDays.includes(toDay(day));

/** "1, 2, 3 января " and "4 января", the first open day after the given one. */
export function renderHolidayDates(
  dates: readonly ClockTime[] | null | undefined,
  lang: string | null,
  day: ClockTime | undefined = dates?.[0],
): HolidayDatesText | null {
  if (!dates?.length) return null;

  const nameMonth = (date: ClockTime) =>
    (lang === 'ru' ? modifyMonthRussian : modifyMonthEnglish)(toDay(date).slice(5, 7));
  const dayNumber = (date: ClockTime) => readClock(date).getUTCDate();

  const daysByMonth = new Map<string | undefined, ClockTime[]>();
  for (const date of dates) {
    const month = nameMonth(date);
    daysByMonth.set(month, [...(daysByMonth.get(month) ?? []), date]);
  }
  let firstOpenDay = day!;
  while (!checkForHolidays(firstOpenDay, dates)) firstOpenDay = addDays(firstOpenDay, 1);
  return {
    allDates: [...daysByMonth].map(([month, days]) => `${days.map(dayNumber).join(', ')} ${month} `).join(''),
    finishDate: `${dayNumber(firstOpenDay)} ${nameMonth(firstOpenDay)}`,
  };
}

/** Closed days that begin with a month and end in January call for congratulations. */
export function isNewYearHolidays(dates: readonly ClockTime[] | null | undefined): boolean | null {
  if (!dates?.length) return null;
  return readClock(dates.at(-1)!).getUTCMonth() === 0 && readClock(dates[0]).getUTCDate() === 1;
}
