import { SECOND } from './dates.ts';
import type { Rent, Telemetry } from './Rent.ts';
import type { World } from './World.ts';

/** How long a car takes to carry out a command and to report it. */
const REACTION_TIME = 2 * SECOND;

const TANK = 50;

export const litresIn = (percent: number) => Math.round((percent / 100) * TANK);

/** What the car reports now, a command that has been carried out meanwhile counted in. */
export function reportOf(world: World, { telemetry }: Rent) {
  const { next } = telemetry;
  if (next && next.at <= world.now()) {
    Object.assign(telemetry, next.change, { reportedAt: next.at, next: undefined });
  }
  return telemetry;
}

export function command(world: World, rent: Rent, change: Partial<Telemetry>) {
  const telemetry = reportOf(world, rent);
  if (!telemetry.isSilent) telemetry.next = { at: world.now() + REACTION_TIME, change };
}
