import 'dayjs/locale/ru';

import dayjs from 'dayjs';
import utc from 'dayjs/plugin/utc';

import { cityClock, createUTCDate } from '@/base/days';
import type { InstantText } from '@/base/phoneTime';
import { appLanguageCode, toTextLanguage } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';

dayjs.extend(utc);

type Moment = {
  date?: InstantText | null;
  /** The dealership's hours from UTC. */
  timeZone?: number | null;
  /** "date": 12 October, "time": 10:00. */
  mode?: 'date' | 'time';
  /** Wins over the mode: "DD.MM.YYYY". */
  format?: string;
};

/**
 * The service writes the hours of appointments in UTC, also where it doesn't say so. Only the first six numbers count:
 * the midnight makes a day complete, and says nothing behind a full time.
 */
export const readUTC = (time: InstantText): Date => createUTCDate(`${time}T00:00:00`);

/** What the dealership's clocks and calendars show at an instant, wherever the phone is. */
export function formatDateTime({
  date,
  timeZone,
  mode = 'date',
  format = mode === 'date' ? 'D MMMM' : 'HH:mm',
}: Moment): string | undefined {
  const instant = date ? readUTC(date) : undefined;
  if (!instant || Number.isNaN(instant.getTime())) return undefined;
  return dayjs
    .utc(cityClock(timeZone ?? 0, instant))
    .locale(toTextLanguage(appLanguageCode.current))
    .format(format);
}

type Place = {
  /** The city's key. */
  cityLang?: string;
  /** Stands for a city that has no text of its own. */
  cityName?: string;
  timeZone?: number | null;
  getLocale: GetLocale;
};

/** "Время Москвы (GMT+3)", or " (GMT+3)" without a city. */
export function getTimeZoneFullName({ cityLang, cityName = '', timeZone, getLocale }: Place): string {
  const hours = timeZone ?? 0;
  const zone = ` (GMT${hours > 0 ? '+' : ' '}${hours})`;
  if (!cityLang) return zone;
  const key = `${cityLang}_prepositional`;
  const name: string = getLocale(key);
  return `${getLocale('time_of')} ${name === key ? cityName : name}${zone}`;
}
