import { cityClock, formatDateWithoutTime, formatHour } from '@/base/days';

/** 11.09.2026 12:00, as the clocks of the customer's city show it. */
export function printStart(unixSeconds: number, timezone: number): string {
  const clock = cityClock(timezone, new Date(unixSeconds * 1000));
  return `${formatDateWithoutTime(clock)} ${formatHour(clock)}`;
}
