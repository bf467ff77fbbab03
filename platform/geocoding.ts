import { settings } from './settings';
import { timeLimit } from './timeLimit';

export type GeocodingAnswer = {
  results: { formatted_address: string; geometry: { location: { lat: number; lng: number } } }[];
};

async function ask(question: Record<string, string>): Promise<GeocodingAnswer> {
  const query = new URLSearchParams({ ...question, key: settings.GOOGLE_API, language: 'ru' });
  const answer = await fetch(`${settings.MAPS_URL}maps/api/geocode/json?${query}`, { signal: timeLimit() });
  const found: Partial<GeocodingAnswer & { status: string }> | null = answer.ok ? await answer.json() : null;
  // It also refuses with a good HTTP status and an empty list.
  const { results, status = 'OK' } = found ?? {};
  if (!Array.isArray(results) || !['OK', 'ZERO_RESULTS'].includes(status))
    throw new Error(`The maps service answers ${answer.status}, ${status}.`);
  return { results };
}

/** Finds the point of an address and the address of a point. Rejects when the maps service fails. */
export const geocoding = {
  forward: (address: string) => ask({ address }),
  reverse: (latitude: number, longitude: number) => ask({ latlng: `${latitude},${longitude}` }),
};
