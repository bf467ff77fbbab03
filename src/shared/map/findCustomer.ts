import { getCurrentPosition } from '@/base/maps';
import { USER_DEFAULT_REGION } from '@/base/regions';
import { position } from '@platform/position';
import type { Coordinates } from '@platform/position.types';

import { distanceInKmBetweenEarthCoordinates } from './dealershipRules';

/** Whether the phone knows where it is, and whether that is anywhere near the customer's city. */
export type Whereabouts = 'near' | 'far' | 'unknown';

/** Kilometres from the centre of the city. */
const FAR = 100;

/** Where the customer is, or the centre of their city when the phone can't or may not tell. Never rejects. */
export async function findCustomer(): Promise<{ place: Coordinates; whereabouts: Whereabouts }> {
  const { latitude, longitude } = USER_DEFAULT_REGION;
  const centre = { latitude, longitude };
  try {
    await position.requestPermission();
    const place = await getCurrentPosition(0.03, { timeout: 4000, maximumAge: 60_000 });
    const isFar = distanceInKmBetweenEarthCoordinates(centre, place) > FAR;
    return {
      place: { latitude: place.latitude, longitude: place.longitude },
      whereabouts: isFar ? 'far' : 'near',
    };
  } catch {
    return { place: centre, whereabouts: 'unknown' };
  }
}
