import { generateEdgePadding } from '@/base/maps';
import { SCREEN_WIDTH } from '@packages/scaling';
import { ClusteredMapView } from '@platform/ClusteredMapView';
import type { ClusteredMapViewProps } from '@platform/ClusteredMapView.types';
import type { MapHandle } from '@platform/MapView.types';
import type { Coordinates } from '@platform/position.types';

import { APP_MAP_STYLE } from './APP_MAP_STYLE';
import { ClusterMarker } from './ClusterMarker';

/** Degrees in sight round a single place: a few streets. */
const STREETS = { latitudeDelta: 0.03, longitudeDelta: 0.03 };

const margin = Math.round(SCREEN_WIDTH / 5);
const MARGINS = generateEdgePadding({ top: margin, right: margin, bottom: margin, left: margin });

type DealershipMapProps<Item extends { location: Coordinates }> = Omit<
  ClusteredMapViewProps<Item>,
  'renderCluster' | 'edgePadding'
> &
  Partial<Pick<ClusteredMapViewProps<Item>, 'renderCluster' | 'edgePadding'>>;

/** The map of every choice of a dealership. `data` has to be the same list as long as nothing in it changes. */
export const DealershipMap = <Item extends { location: Coordinates }>(props: DealershipMapProps<Item>) => (
  <ClusteredMapView
    customMapStyle={APP_MAP_STYLE}
    showsUserLocation
    edgePadding={MARGINS}
    renderCluster={(cluster, zoomIn) => <ClusterMarker cluster={cluster} onPress={zoomIn} />}
    {...props}
  />
);

/** Brings all places into sight; a single one with the streets round it. */
export function fitToCoordinates(map: MapHandle | null, places: Coordinates[], edgePadding = MARGINS) {
  if (places.length === 1) map?.animateToRegion({ ...places[0], ...STREETS });
  else if (places.length > 1) map?.fitToCoordinates(places, { edgePadding });
}
