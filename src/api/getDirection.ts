import { environments } from '@/base/environment';
import { settings } from '@platform/settings';
import { timeLimit } from '@platform/timeLimit';

import { toQuery } from './urlParts';

type Point = { latitude: number; longitude: number };

/** @public The way on foot, as the maps service describes it. It fails like any plain request. */
export async function getDirection(from: Point, to: Point): Promise<unknown> {
  const query = toQuery({
    origin: `${from.latitude},${from.longitude}`,
    destination: `${to.latitude},${to.longitude}`,
    key: environments.GOOGLE_API,
    mode: 'walking',
  });
  const response = await fetch(`${settings.MAPS_URL}maps/api/directions/json${query}`, {
    signal: timeLimit(),
  });
  return response.json();
}
