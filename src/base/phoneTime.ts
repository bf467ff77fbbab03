/** Instants as the phone's own clock shows them. Days and hours of a rent are another matter: `days.ts`. */
import { formatDateWithMonthNames, formatDateWithoutTime, formatHour } from './days';

/** "2026-03-10T11:00:00Z", a moment that is the same everywhere. `ClockTime` tells what the mark is for. */
export type InstantText = string & { readonly mark?: 'instant' };
type Instant = InstantText | number | Date;

/** A day alone is its midnight on the phone's clock, which `Date` would take for UTC. */
const readInstant = (value: Instant): Date =>
  new Date(typeof value === 'string' && value.length === 10 ? `${value}T00:00` : value);

/** The phone's clock at an instant, as a clock time. */
export function phoneClock(instant: Instant): Date {
  const date = readInstant(instant);
  return new Date(date.getTime() - date.getTimezoneOffset() * 60_000);
}

/** 10.03.2026; nothing stays nothing. */
export const formatDate = <Value extends Instant | null | undefined>(value: Value) =>
  value ? formatMomentDate(value) : value;

export const formatMomentDate = (value: Instant): string => formatDateWithoutTime(phoneClock(value));

/** 10.03.2026 14:00 */
export function formatMomentWithTime(unixSeconds: number): string {
  const clock = phoneClock(unixSeconds * 1000);
  return `${formatDateWithoutTime(clock)} ${formatHour(clock)}`;
}

/** 14:00, 10 March 2026 */
export function formatMomentWithMonthNames(value: Instant, lang: string | null): string {
  const clock = phoneClock(value);
  return [formatHour(clock), formatDateWithMonthNames(clock, lang)].filter(Boolean).join(', ');
}

/** @public The midnight, in milliseconds, with which the phone's day of this instant begins. */
export const dateWithoutTime = (value: Instant): number => readInstant(value).setHours(0, 0, 0, 0);

/** The phone's clock is ten minutes or more away from the server's. */
export const checkTime = (serverSeconds: number): boolean =>
  Math.abs(Math.ceil(Date.now() / 1000) - serverSeconds) >= 600;

/**
 * An instant as a place at this offset from UTC writes it. Offsets below 16 are hours, greater ones
 * minutes; "+03:00" is understood too. As a date-time, its UTC fields are that place's clock.
 */
export function getDateWithOffset(date: Instant | undefined, offset: number | string, asDateTime: true): Date;
export function getDateWithOffset(
  date: Instant | undefined,
  offset: number | string,
  asDateTime?: false,
): string;
export function getDateWithOffset(date: Instant = new Date(), offset: number | string, asDateTime = false) {
  const minutes = readOffset(offset);
  const clock = new Date(readInstant(date).getTime() + minutes * 60_000);
  if (asDateTime) return clock;
  return Number.isNaN(clock.getTime()) ? '' : clock.toISOString().slice(0, 19) + writeOffset(minutes);
}

function readOffset(offset: number | string): number {
  if (typeof offset === 'number') return Math.abs(offset) < 16 ? offset * 60 : offset;
  const [, sign, hours, minutes] = /([+-]?)(\d\d):?(\d\d)/.exec(offset) ?? ['', '', '0', '0'];
  return Number(`${sign}1`) * (Number(hours) * 60 + Number(minutes));
}

function writeOffset(minutes: number): string {
  const [hours, rest] = [Math.floor(Math.abs(minutes) / 60), Math.abs(minutes) % 60];
  return (minutes < 0 ? '-' : '+') + [hours, rest].map((part) => String(part).padStart(2, '0')).join(':');
}
