import dayjs from 'dayjs';

/** Unix seconds. */
export type IPeriod = { dateStart: number; dateEnd: number };

/** The period between two instants, whichever comes first. */
export function arrangePeriod(one = dayjs().unix(), other = dayjs().unix()): IPeriod {
  return { dateStart: Math.min(one, other), dateEnd: Math.max(one, other) };
}
