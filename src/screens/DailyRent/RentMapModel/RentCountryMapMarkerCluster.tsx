import { usePictureChanges } from '@/shared/map/usePictureChanges';
import type { MapCluster } from '@platform/ClusteredMapView.types';
import { MapMarker } from '@platform/MapMarker';

import { MarkerBadge } from './MarkerBadge';

type RentCountryMapMarkerClusterProps = { cluster: MapCluster; onPress: () => void };

/** Several dealerships that would cover each other. */
export const RentCountryMapMarkerCluster = ({
  cluster: { clusterId, coordinate, pointCount },
  onPress,
}: RentCountryMapMarkerClusterProps) => (
  <MapMarker
    identifier={`cluster-${clusterId}`}
    coordinate={coordinate}
    tracksViewChanges={usePictureChanges(pointCount)}
    onPress={onPress}
  >
    <MarkerBadge>{pointCount}</MarkerBadge>
  </MapMarker>
);
