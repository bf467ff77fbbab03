import { isGoodAnswer } from '@/api/isGoodAnswer';
import { getNewYearMapStatisticRequest } from '@/api/newYearGame';
import type { NewYearGameDayStatistic } from '@/api/newYearGame';
import type { Coordinates } from '@platform/position.types';

import { getIdentifiedViolations } from '../newYearGameRules';

/** A place where something went wrong, maybe in several ways at once. */
export type NewYearGameViolationPoint = {
  /** Its position in the day's list, from 0. */
  violationId: number;
  location: Coordinates;
  violations: ReturnType<typeof getIdentifiedViolations>;
};

/** One day of driving, as the map shows it. */
export async function getDayOnMap(day: number) {
  const answer = await getNewYearMapStatisticRequest(day);
  if (!isGoodAnswer(answer)) return answer;
  const {
    track = [],
    violation = [],
    dayPoint,
    driverStatus,
    progressPoint,
  }: NewYearGameDayStatistic = answer;
  return {
    track: track.filter(hasPosition).map(toCoordinates),
    points: violation.filter(hasPosition).map((place, violationId): NewYearGameViolationPoint => ({
      violationId,
      location: toCoordinates(place),
      violations: getIdentifiedViolations(place.violations),
    })),
    dayPoint,
    driverStatus,
    progressPoint,
  };
}

type Point = { lat: number; lng: number };

/** A car in a tunnel has none. */
const hasPosition = ({ lat, lng }: Point) => lat && lng;

const toCoordinates = ({ lat, lng }: Point): Coordinates => ({
  latitude: lat,
  longitude: lng,
});
