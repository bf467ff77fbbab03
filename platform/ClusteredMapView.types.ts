import type { ReactElement, Ref } from 'react';

import type { EdgePadding, MapHandle, MapViewProps } from './MapView.types';
import type { Coordinates } from './position.types';

export type MapCluster = {
  /** A key among the map's markers. */
  id: string;
  /** Above every position in `data`, so that one field can hold either. */
  clusterId: number;
  coordinate: Coordinates;
  pointCount: number;
};

export type ClusteredMapHandle<Item> = MapHandle & {
  /** All items of a cluster. */
  getLeaves(clusterId: number): Item[];
};

export type ClusteredMapViewProps<Item extends { location: Coordinates }> = Omit<MapViewProps, 'ref'> & {
  ref?: Ref<ClusteredMapHandle<Item>>;
  data: Item[];
  /** What stays free when the map zooms in on a cluster; from `generateEdgePadding`. */
  edgePadding: EdgePadding;
  /** A `MapMarker`, or an element made of one, with a key. */
  renderMarker: (item: Item) => ReactElement;
  /** The same for a cluster; here the key is set already. `zoomIn` brings its items into sight. */
  renderCluster: (cluster: MapCluster, zoomIn: () => void) => ReactElement;
};
