import { usePictureChanges } from '@/shared/map/usePictureChanges';
import { useLocale } from '@packages/localisation';
import type { MapCluster } from '@platform/ClusteredMapView.types';
import { MapMarker } from '@platform/MapMarker';

import { MarkerBadge } from './MarkerBadge';

type RentCountryMapMarkerClusterProps = { cluster: MapCluster; onPress: () => void };

/** Several dealerships that would cover each other. */
export function RentCountryMapMarkerCluster({
  cluster: { clusterId, coordinate, pointCount },
  onPress,
}: RentCountryMapMarkerClusterProps) {
  const { getLocale } = useLocale();
  return (
    <MapMarker
      identifier={`cluster-${clusterId}`}
      coordinate={coordinate}
      tracksViewChanges={usePictureChanges(pointCount)}
      accessibilityLabel={`${getLocale('dealerships')}: ${pointCount}`}
      onPress={onPress}
    >
      <MarkerBadge>{pointCount}</MarkerBadge>
    </MapMarker>
  );
}
