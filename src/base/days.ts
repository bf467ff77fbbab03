/**
 * Days, hours and the clocks of cities.
 *
 * The service means days and hours as a city's clocks show them, and writes them as if they were UTC:
 * 14:00 in Kazan is "2026-03-10T14:00:00.000Z". Rents, bookings and calendars all speak of such clock
 * times, so the phone's own time zone must never touch them. True instants, such as the date of a fine,
 * are of another type, `InstantText`, and are shown by the phone's clock: `phoneTime.ts`.
 */
import { appLanguageCode, months, pickText, toTextLanguage } from '@packages/localisation';

/**
 * "2026-03-10" for a day, "2026-03-10T14:00" or longer with the time of day. Two of a kind compare with "<".
 * The mark exists for the compiler alone: no `InstantText` gets in here. A plain `string` would, so say which of the
 * two a field or a parameter holds.
 */
export type ClockTime = string & { readonly mark?: 'clock' };

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** The date whose UTC fields are the numbers of a date-time text, whatever zone the text names. */
export function createUTCDate(text: string): Date {
  const [year, month, day, hour, minute, second] = text.split(/\D+/).map((digits) => parseInt(digits, 10));
  return new Date(Date.UTC(year, month - 1, day, hour, minute, second));
}

/** The date whose UTC fields are what the clock shows. The added midnight completes a day; behind an hour it says nothing. */
export function readClock(time: ClockTime | Date): Date {
  if (time instanceof Date) return time;
  return createUTCDate(`${time}T00:00:00`);
}

/** An unreadable date gives an empty text: one odd record must not take a screen down. */
const write = (clock: Date): ClockTime => (Number.isNaN(clock.getTime()) ? '' : clock.toISOString());

/** Writes a time as precisely as the one that it was made from: a day stays a day. */
const writeLike = (original: ClockTime | Date, clock: Date): ClockTime =>
  write(clock).slice(0, original instanceof Date ? undefined : original.length);

/** What the clocks of a place so many hours from UTC show, now or at a given instant. */
export const cityClock = (timezone: number, instant = new Date()): ClockTime =>
  new Date(instant.getTime() + timezone * HOUR).toISOString();

/** The instant at which the clocks of such a place show this time. */
export const toUnixSeconds = (time: ClockTime | Date, timezone: number): number =>
  (readClock(time).getTime() - timezone * HOUR) / 1000;

export const cityToday = (timezone: number): ClockTime => toDay(cityClock(timezone));

export const toDay = (time: ClockTime | Date): ClockTime => write(readClock(time)).slice(0, 10);

export const atHour = (day: ClockTime | Date, hour: number): ClockTime =>
  `${toDay(day)}T${String(hour).padStart(2, '0')}:00`;

export const addDays = (time: ClockTime | Date, count: number): ClockTime =>
  writeLike(time, new Date(readClock(time).getTime() + count * DAY));

/** Days that the target month lacks run on into the next one: 31 January and a month is 3 March. */
export function addMonths(time: ClockTime | Date, count: number): ClockTime {
  const clock = new Date(readClock(time));
  clock.setUTCMonth(clock.getUTCMonth() + count);
  return writeLike(time, clock);
}

/** A day that the target month lacks becomes that month's last: 31 January and a month is 28 February. */
export function addMonthsWithin(time: ClockTime | Date, count: number): ClockTime {
  const clock = new Date(readClock(time));
  const day = clock.getUTCDate();
  clock.setUTCMonth(clock.getUTCMonth() + count);
  if (clock.getUTCDate() !== day) clock.setUTCDate(0);
  return writeLike(time, clock);
}

/** With a fraction when the times of day differ. */
export const daysBetween = (from: ClockTime | Date, till: ClockTime | Date): number =>
  (readClock(till).getTime() - readClock(from).getTime()) / DAY;

/** Whole months, and the begun one as the part of it that has passed. */
export function monthsBetween(from: ClockTime | Date, till: ClockTime | Date): number {
  const start = readClock(from);
  const end = readClock(till);
  let whole = (end.getUTCFullYear() - start.getUTCFullYear()) * 12 + end.getUTCMonth() - start.getUTCMonth();
  if (readClock(addMonthsWithin(start, whole)) > end) whole -= 1;

  const begun = addMonthsWithin(start, whole);
  return whole + daysBetween(begun, end) / daysBetween(begun, addMonthsWithin(start, whole + 1));
}

/** 10.03.2026 */
export const formatDateWithoutTime = (time: ClockTime | Date): string =>
  toDay(time).split('-').reverse().join('.');

/** 14:00 */
export const formatHour = (time: ClockTime | Date): string => write(readClock(time)).slice(11, 16);

/** @public 10.03.2026 в 14:00 */
export const formatDateWithTime = (time: ClockTime | Date, lang = appLanguageCode.current): string =>
  formatDateWithoutTime(time) + at(lang) + formatHour(time);

/** 10 марта 2026 в 14:00 */
export function formatDateWithMonthNames(
  time: ClockTime | Date,
  lang: string | null = 'ru',
  withYear = true,
  withTime = false,
): string {
  const clock = readClock(time);
  if (!write(clock)) return '';
  const day = `${clock.getUTCDate()} ${months[toTextLanguage(lang)][clock.getUTCMonth()]}`;
  const year = withYear ? ` ${clock.getUTCFullYear()}` : '';
  return day + year + (withTime ? at(lang) + formatHour(clock) : '');
}

const at = (lang: string | null) => pickText({ ru: ' в ', en: ' at ' }, lang);
