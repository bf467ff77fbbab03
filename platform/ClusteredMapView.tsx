import { startTransition, useImperativeHandle, useMemo, useRef, useState } from 'react';
import type { ReactElement } from 'react';
import { useWindowDimensions } from 'react-native';
import Supercluster from 'supercluster';

import type { ClusteredMapViewProps, MapCluster } from './ClusteredMapView.types';
import { MapView } from './MapView';
import type { MapHandle, MapRegion } from './MapView.types';
import type { Coordinates } from './position.types';

type Position = { position: number };

/** Markers nearer than 40 layout units are joined, up to zoom level 19. A tile is 256 wide. */
const JOINING = { maxZoom: 19, radius: 40, extent: 256 };

const WORLD: [number, number, number, number] = [-180, -90, 180, 90];

/** A map that joins markers which would cover each other. */
export function ClusteredMapView<Item extends { location: Coordinates }>({
  ref,
  data,
  edgePadding,
  renderMarker,
  renderCluster,
  initialRegion,
  onRegionChangeComplete,
  children,
  ...props
}: ClusteredMapViewProps<Item>) {
  const map = useRef<MapHandle>(null);
  const { width } = useWindowDimensions();
  const getZoom = ({ longitudeDelta }: MapRegion) =>
    Math.round(Math.log2((360 / longitudeDelta) * (width / 256)));
  const [zoom, setZoom] = useState(() => (initialRegion ? getZoom(initialRegion) : 0));

  // Built once for each list: it sorts the items for all zoom levels.
  const engine = useMemo(() => {
    const points = data.map(({ location }, position) => ({
      type: 'Feature' as const,
      properties: { position },
      geometry: { type: 'Point' as const, coordinates: [location.longitude, location.latitude] },
    }));
    return new Supercluster<Position, Position>(JOINING).load(points);
  }, [data]);

  const getLeaves = (clusterId: number) =>
    engine.getLeaves(clusterId, Infinity).map(({ properties }) => data[properties.position]);

  function zoomIn({ clusterId }: MapCluster) {
    const points = getLeaves(clusterId).map(({ location }) => location);
    map.current?.fitToCoordinates(points, { edgePadding });
  }

  useImperativeHandle(ref, () => ({
    animateToRegion: (...args) => map.current?.animateToRegion(...args),
    fitToCoordinates: (...args) => map.current?.fitToCoordinates(...args),
    animateCamera: (...args) => map.current?.animateCamera(...args),
    getLeaves,
  }));

  return (
    <MapView
      ref={map}
      initialRegion={initialRegion}
      onRegionChangeComplete={(region) => {
        startTransition(() => setZoom(getZoom(region))); // many markers: the next gesture must not wait for them
        onRegionChangeComplete?.(region);
      }}
      {...props}
    >
      {engine.getClusters(WORLD, zoom).map(({ properties, geometry }) => {
        if (!('cluster' in properties)) return renderMarker(data[properties.position]);
        const clusterId = properties.cluster_id;
        const [longitude, latitude] = geometry.coordinates;
        const cluster = {
          id: `cluster-${clusterId}`,
          clusterId,
          coordinate: { latitude, longitude },
          pointCount: properties.point_count,
        };
        return <Cluster key={cluster.id} cluster={cluster} render={renderCluster} onZoomIn={zoomIn} />;
      })}
      {children}
    </MapView>
  );
}

type ClusterProps = {
  cluster: MapCluster;
  render: (cluster: MapCluster, zoomIn: () => void) => ReactElement;
  onZoomIn: (cluster: MapCluster) => void;
};

const Cluster = ({ cluster, render, onZoomIn }: ClusterProps) => render(cluster, () => onZoomIn(cluster));
