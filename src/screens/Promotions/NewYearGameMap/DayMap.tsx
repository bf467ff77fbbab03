/*
 * Draws a day of driving on a map: the track as a line with a marker at both ends, and the
 * violations as points that the map gathers into clusters. Once the map is ready, and again for
 * each new track, the view is fitted to the track. Presses on points and clusters share one
 * selection, so choosing one replaces the other. The region last reached is remembered, because it
 * decides what a press on a cluster does.
 */
import { useEffect, useRef, useState } from 'react';

import { styles as commonStyles } from '@/base/look/styles';
import { calcZoom, generateEdgePadding } from '@/base/maps';
import { USER_DEFAULT_REGION } from '@/base/regions';
import { DealershipMap, fitToCoordinates } from '@/shared/map/DealershipMap';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import type { ClusteredMapHandle, MapCluster } from '@platform/ClusteredMapView.types';
import { MapPolyline } from '@platform/MapPolyline';
import type { Coordinates } from '@platform/position.types';

import type { NewYearGameViolationPoint } from './getDayOnMap';
import { NewYearGameMapClusteredMarker } from './NewYearGameMapClusteredMarker';
import { NewYearGameMapMarker } from './NewYearGameMapMarker';
import { NewYearGameMapViolateMarker } from './NewYearGameMapViolateMarker';
import { useViolationSelection } from './useViolationSelection';

/**
 * Both may be missing, for instance before the day is known; the map is then shown without them.
 */
type DayMapProps = { track?: Coordinates[]; points?: NewYearGameViolationPoint[] };

/** The way that the car has taken, and the places where something went wrong. */
export function DayMap({ track = NOTHING, points = NOTHING }: DayMapProps) {
  const map = useRef<ClusteredMapHandle<NewYearGameViolationPoint>>(null);
  // Kept as state and not as a ref, so that becoming ready renders anew and runs the effect that
  // fits the view.
  const [isMapReady, setIsMapReady] = useState(false);
  // Built once, so the map gets the same object on each render.
  const [initialRegion] = useState(() => ({
    ...USER_DEFAULT_REGION,
    latitudeDelta: 0.1,
    longitudeDelta: 0.1,
  }));
  // A ref, because moving the map need not render anything. It starts with the initial region, so
  // a cluster can be pressed before the map has ever been moved.
  const region = useRef(initialRegion);
  const { selectedId, select, clear } = useViolationSelection();

  useEffect(() => {
    // Waits for the map to be ready; a track that came earlier is fitted as soon as it is.
    if (isMapReady) fitToCoordinates(map.current, track, getMargins(30));
  }, [isMapReady, track]);

  // Selects a point and moves the camera to it within a second. A second press on the same point
  // only clears the selection and leaves the camera where it is.
  function pressPoint(point: NewYearGameViolationPoint) {
    if (point.violationId === selectedId) return clear();
    select(point.violationId, [point]);
    map.current?.animateCamera({ center: point.location, zoom: 19 }, { duration: 1000 });
  }

  /** Close up, places that still lie on each other are listed together. */
  function pressCluster({ clusterId }: MapCluster, zoomIn: () => void) {
    // Up to zoom 17 a press on a cluster just zooms in, which may pull its points apart. Beyond
    // that, at 17.5 for example, its points are selected together; without a map handle the list
    // is empty.
    if (calcZoom(region.current.longitudeDelta) <= 17) zoomIn();
    else select(clusterId, map.current?.getLeaves(clusterId) ?? []);
  }

  // An empty track gives undefined twice and draws neither line nor markers. A track of one place
  // has the same start and end, so both markers lie on each other.
  const [start, end] = [track[0], track.at(-1)];
  return (
    <DealershipMap
      ref={map}
      style={commonStyles.fill}
      initialRegion={initialRegion}
      showsUserLocation={false}
      zoomTapEnabled={false}
      maxZoomLevel={18.5}
      edgePadding={getMargins(60)}
      onMapReady={() => setIsMapReady(true)}
      onRegionChangeComplete={(reached) => {
        region.current = reached;
      }}
      data={points}
      renderMarker={(point) => (
        <NewYearGameMapViolateMarker
          key={point.violationId}
          point={point}
          isSelected={point.violationId === selectedId}
          onPress={() => pressPoint(point)}
        />
      )}
      renderCluster={(cluster, zoomIn) => (
        <NewYearGameMapClusteredMarker
          cluster={cluster}
          isSelected={cluster.clusterId === selectedId}
          onPress={() => pressCluster(cluster, zoomIn)}
        />
      )}
    >
      {start && end && (
        <>
          <MapPolyline coordinates={track} strokeColor="#434450" strokeWidth={3} />
          <NewYearGameMapMarker location={start} />
          <NewYearGameMapMarker location={end} />
        </>
      )}
    </DealershipMap>
  );
}

// Always the same list: the map sorts its markers anew for each new one.
const NOTHING: never[] = [];

/**
 * Scales one margin for all four sides, vertically for top and bottom and horizontally for left
 * and right. Fitting the track uses 30, the padding of the map itself 60.
 */
const getMargins = (margin: number) =>
  generateEdgePadding({
    top: scaleVertical(margin),
    right: scaleHorizontal(margin),
    bottom: scaleVertical(margin),
    left: scaleHorizontal(margin),
  });
