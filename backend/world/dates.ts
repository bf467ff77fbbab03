export const SECOND = 1000;
export const HOUR = 3_600 * SECOND;
export const DAY = 24 * HOUR;

/** The hour at which cars are handed over. */
const START_HOUR = 10;

export const isoText = (instant: number) => new Date(instant).toISOString();

/** yyyy-MM-dd of the instant's UTC fields. */
export const dayText = (instant: number) => isoText(instant).slice(0, 10);

/** dd.MM.yyyy, as customers read it. */
export const shownDay = (instant: number) => dayText(instant).split('-').reverse().join('.');

/** A rent's dates travel as the clock on the dealership's wall, written as if it were UTC. */
export const wallClock = (instant: number, timeZone: number) => isoText(instant + timeZone * HOUR);

/** When a car is handed over on the day that holds the instant. */
export function startOn(instant: number, timeZone: number) {
  const day = Math.floor((instant + timeZone * HOUR) / DAY) * DAY;
  return day + (START_HOUR - timeZone) * HOUR;
}

/** The same time of day some months on; 31 January is followed by the last day of February. */
export function addMonths(instant: number, months: number) {
  const date = new Date(instant);
  const day = date.getUTCDate();
  date.setUTCDate(1);
  date.setUTCMonth(date.getUTCMonth() + months);
  const lastDay = new Date(Date.UTC(date.getUTCFullYear(), date.getUTCMonth() + 1, 0)).getUTCDate();
  return date.setUTCDate(Math.min(day, lastDay));
}
