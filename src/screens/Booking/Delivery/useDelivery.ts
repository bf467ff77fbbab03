import { useRef, useState } from 'react';

import { getCurrentPosition } from '@/base/maps';
import { distanceInKmBetweenEarthCoordinates } from '@/shared/map/dealershipRules';
import { tellFailure } from '@/shared/tellFailure';
import { useAnswer } from '@/shared/useAnswer';
import { useLocale } from '@packages/localisation';
import { geocoding } from '@platform/geocoding';
import type { MapHandle, MapRegion } from '@platform/MapView.types';
import { position } from '@platform/position';

import { getShortAddress } from './getShortAddress';

const AREA = { latitudeDelta: 0.1, longitudeDelta: 0.1 };
export const START: MapRegion = { latitude: 55.751244, longitude: 37.618423, ...AREA };

/** The map is led by the phone's position, by a search or by a finger; the address follows its centre. */
export function useDelivery() {
  const { getLocale } = useLocale();
  const map = useRef<MapHandle>(null);
  /** Counts the searches: whatever was asked before the last one comes too late. */
  const searches = useRef(0);
  const [search, setSearch] = useState('');
  const [isNotFound, setIsNotFound] = useState(false);
  /** Absent until the map has been moved: nobody wants a car where it happens to open. */
  const [centre, setCentre] = useState<MapRegion>();
  const [isMoving, setIsMoving] = useState(false);

  const { answer, ...loading } = useAnswer(
    async () => centre && geocoding.reverse(centre.latitude, centre.longitude),
    [centre],
  );

  async function locate() {
    const search = searches.current;
    try {
      const isAllowed = await position.requestPermission({
        title: getLocale('the_permission_to_access_geolocation'),
        message: getLocale('allow_geolocation_usage'),
      });
      if (!isAllowed) return;
      const region = await getCurrentPosition(AREA.latitudeDelta);
      if (search === searches.current) map.current?.animateToRegion(region);
    } catch {
      // The customer moves the map, or searches.
    }
  }

  async function onSearch() {
    if (!search.trim()) return;
    searches.current += 1;
    const own = searches.current;
    const isLate = () => own !== searches.current || !map.current;
    try {
      const { results } = await geocoding.forward(search);
      if (isLate()) return;
      const place = results[0]?.geometry.location;
      setIsNotFound(!place);
      if (place) map.current?.animateToRegion({ latitude: place.lat, longitude: place.lng, ...AREA });
    } catch {
      if (!isLate()) await tellFailure(getLocale);
    }
  }

  return {
    map,
    search,
    isNotFound,
    changeSearch(text: string) {
      setSearch(text);
      setIsNotFound(false);
    },
    onSearch,
    locate,
    onStart: () => setIsMoving(true),
    onRest(region: MapRegion) {
      const isMoved = distanceInKmBetweenEarthCoordinates(region, START) > 0;
      if (isMoved) searches.current ||= 1; // the phone's own position comes too late now
      setIsMoving(false);
      setCentre((before) => (before || isMoved ? region : undefined));
    },
    centre,
    /** Empty where the service knows none, absent while the map moves and the service looks. */
    address: isMoving ? undefined : answer && getShortAddress(answer.results[0]?.formatted_address ?? ''),
    loading,
  };
}
