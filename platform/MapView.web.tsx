/*
 * Shows a map in the browser around one plane object, which lives as long as the component and
 * holds the camera. Props, gestures and the methods on `ref` all act on that plane. It gives back
 * sheets, which are drawn as tiles, and calls back when a movement starts or ends. Markers and
 * lines among the children reach the same plane through context.
 */
import './mouseAsFinger';

import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { View } from 'react-native';

import { getCameraOfPoints, getCameraOfRegion, toSpot } from './mapPlane/camera';
import { createMapPlane } from './mapPlane/createMapPlane';
import { MapPlaneContext } from './mapPlane/MapPlaneContext';
import { MapTiles } from './mapPlane/MapTiles';
import { toLayoutUnits } from './mapPlane/toLayoutUnits';
import { useMapGestures } from './mapPlane/useMapGestures';
import { UserDot } from './mapPlane/UserDot';
import type { MapRegion, MapViewProps } from './MapView.types';

const WORLD: MapRegion = { latitude: 0, longitude: 0, latitudeDelta: 120, longitudeDelta: 360 };
const NO_PADDING = { top: 0, right: 0, bottom: 0, left: 0 };
const LAND = '#F4F1EC';

/** A drawn map of our own: it needs neither key nor network, and tests can press its markers. */
export function MapView({
  ref,
  style,
  region,
  initialRegion = region ?? WORLD,
  maxZoomLevel = 20,
  showsUserLocation = false,
  zoomTapEnabled = true,
  isStill = false,
  onMapReady,
  onRegionChangeStart,
  onRegionChangeComplete,
  children,
}: MapViewProps) {
  const frame = useRef<HTMLDivElement>(null);
  // The initializer runs only once, so a later `initialRegion` has no effect.
  const [plane] = useState(() => createMapPlane(initialRegion));
  const sheets = useSyncExternalStore(plane.sheets.subscribe, plane.sheets.get);
  useMapGestures(frame, plane, { isStill, zoomTapEnabled });

  useLayoutEffect(() => plane.setMaxZoom(maxZoomLevel), [plane, maxZoomLevel]);
  // A layout effect runs before the ordinary effects below, so the plane has been given its size
  // when a `region` is first turned into a camera.
  useLayoutEffect(() => {
    const { current: node } = frame;
    if (!node) return;
    const measure = () => plane.resize({ width: node.clientWidth, height: node.clientHeight });
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(node);
    return () => {
      observer.disconnect();
      plane.stop();
    };
  }, [plane]);

  // Taken apart into numbers so that an equal region in a new object moves nothing. Latitude and
  // longitude are compared with undefined because 0 is a valid place, while a delta of 0 spans
  // nothing and is passed over.
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region ?? {};
  useEffect(() => {
    if (latitude === undefined || longitude === undefined || !latitudeDelta || !longitudeDelta) return;
    const target = { latitude, longitude, latitudeDelta, longitudeDelta };
    plane.flyTo(getCameraOfRegion(target, plane.getView()), 0);
  }, [plane, latitude, longitude, latitudeDelta, longitudeDelta]);

  useImperativeHandle(
    ref,
    () => ({
      animateToRegion: (target, duration = 500) =>
        plane.flyTo(getCameraOfRegion(target, plane.getView()), duration),
      fitToCoordinates(points, { edgePadding = NO_PADDING, animated = true } = {}) {
        if (points.length === 0) return;
        const padding = toLayoutUnits(edgePadding);
        const camera = getCameraOfPoints(points, plane.getView(), padding, plane.getMaxZoom());
        plane.flyTo(camera, animated ? 500 : 0);
      },
      // `zoom` comes after the spread, so it wins over the one in the current camera. Given only {
      // zoom: 12 }, the map keeps its centre; given only a centre, it keeps its zoom.
      animateCamera: ({ center, zoom = plane.getCamera().zoom }, { duration = 500 } = {}) =>
        plane.flyTo({ ...(center ? toSpot(center) : plane.getCamera()), zoom }, duration),
    }),
    [plane],
  );

  // Effect events call the newest handlers without being dependencies. Otherwise each new handler
  // would run the effect below again and report the map ready once more.
  const onReady = useEffectEvent(() => onMapReady?.());
  const onStart = useEffectEvent(() => onRegionChangeStart?.());
  const onRest = useEffectEvent((newRegion: MapRegion) => onRegionChangeComplete?.(newRegion));
  useEffect(() => {
    plane.setOnStart(() => onStart());
    plane.setOnRest((newRegion) => onRest(newRegion));
    onReady();
  }, [plane]);

  // `toReversed` copies the list, leaving the plane's own untouched, and puts the first sheet
  // last, over the others. The children follow the tiles, so they come later still.
  return (
    <View style={style}>
      <div
        ref={frame}
        style={{
          position: 'absolute',
          inset: 0,
          overflow: 'hidden',
          backgroundColor: LAND,
          touchAction: 'none',
          userSelect: 'none',
          pointerEvents: isStill ? 'none' : 'auto',
        }}
      >
        {sheets.toReversed().map((sheet) => (
          <MapTiles key={JSON.stringify(sheet.origin)} plane={plane} sheet={sheet} />
        ))}
        <MapPlaneContext value={plane}>
          {showsUserLocation && <UserDot />}
          {children}
        </MapPlaneContext>
      </div>
    </View>
  );
}
