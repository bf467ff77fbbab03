import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import type { Coordinates } from './position.types';

/** A point and the degrees that are in sight around it. */
export type MapRegion = Coordinates & { latitudeDelta: number; longitudeDelta: number };

export type EdgePadding = { top: number; right: number; bottom: number; left: number };

/** One rule of Google's published style format. */
export type MapStyleRule = { featureType?: string; elementType?: string; stylers: object[] };

export type MapHandle = {
  /** Takes 500 ms when no duration is given. */
  animateToRegion(region: MapRegion, duration?: number): void;
  /**
   * Brings all points into sight. Hand the padding through `generateEdgePadding`: it counts in layout units on iOS,
   * and in physical pixels elsewhere.
   */
  fitToCoordinates(points: Coordinates[], options?: { edgePadding?: EdgePadding; animated?: boolean }): void;
  /** Keeps whatever is not given. At zoom 0 the world is 256 wide, and each level doubles it. */
  animateCamera(camera: { center?: Coordinates; zoom?: number }, options?: { duration?: number }): void;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  style?: StyleProp<ViewStyle>;
  /** Where the map opens; later changes move nothing. */
  initialRegion?: MapRegion;
  /** Moves the map whenever its numbers change. */
  region?: MapRegion;
  /** The browser's tiles are drawn in the application's style already. */
  customMapStyle?: MapStyleRule[];
  maxZoomLevel?: number;
  showsUserLocation?: boolean;
  /** iOS only. */
  followsUserLocation?: boolean;
  /** A double tap zooms in. */
  zoomTapEnabled?: boolean;
  /** Shows the map's own spinner while it loads; phones only. */
  loadingEnabled?: boolean;
  /** A picture that the customer can neither move nor press; touches go to what lies around it. */
  isStill?: boolean;
  onMapReady?: () => void;
  /** Called when the map begins to move, whoever moves it. */
  onRegionChangeStart?: () => void;
  /** Called when the map has come to rest, whoever moved it. */
  onRegionChangeComplete?: (region: MapRegion) => void;
  /** `MapMarker`, `MapPolyline`, and elements made of them. */
  children?: ReactNode;
};
