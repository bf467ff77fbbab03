import {
  cityClock,
  formatDateWithMonthNames,
  formatDateWithoutTime,
  formatHour,
  readClock,
} from '@/base/days';
import { appLanguageCode } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';

type Moment = {
  /** An instant that the service names in UTC. */
  date?: string | null;
  /** The dealership's hours from UTC. */
  timeZone?: number | null;
  /** "date": 12 October, "numbers": 12.10.2026, "time": 10:00. */
  mode?: 'date' | 'numbers' | 'time';
};

/** What the dealership's clocks and calendars show at an instant, wherever the phone is. */
export function formatDateTime({ date, timeZone, mode = 'date' }: Moment): string | undefined {
  const instant = date ? readClock(date) : undefined;
  if (!instant || Number.isNaN(instant.getTime())) return undefined;

  const clock = cityClock(timeZone ?? 0, instant);
  if (mode === 'time') return formatHour(clock);
  if (mode === 'numbers') return formatDateWithoutTime(clock);
  return formatDateWithMonthNames(clock, appLanguageCode.current, false);
}

type Place = {
  /** The city's key. */
  cityLang?: string;
  /** Stands for a city that has no text of its own. */
  cityName?: string;
  timeZone?: number | null;
  getLocale: GetLocale;
};

/** Время Москвы (GMT+3) */
export function getTimeZoneFullName({ cityLang, cityName = '', timeZone, getLocale }: Place): string {
  const hours = timeZone ?? 0;
  const zone = `(GMT${hours > 0 ? '+' : ' '}${hours})`;
  if (!cityLang) return zone;
  const key = `${cityLang}_prepositional`;
  const name: string = getLocale(key);
  return `${getLocale('time_of')} ${name === key ? cityName : name} ${zone}`;
}
