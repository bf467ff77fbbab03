import { PixelRatio } from 'react-native';

import { IS_IOS } from '@packages/scaling';
import type { EdgePadding, MapRegion } from '@platform/MapView.types';
import { position } from '@platform/position';
import type { PositionOptions } from '@platform/position.types';

/** Where the device is, as a map region. Rejects with `null` when that cannot be known. */
export async function getCurrentPosition(
  latitudeDelta = 0.1,
  options: PositionOptions = {},
): Promise<MapRegion> {
  try {
    const { latitude, longitude } = await position.getCurrent(options);
    return { latitude, longitude, latitudeDelta, longitudeDelta: latitudeDelta };
  } catch {
    throw null;
  }
}

/** Google's map takes its padding in physical pixels, Apple's in layout units. */
export function generateEdgePadding({ top, right, bottom, left }: EdgePadding): EdgePadding {
  const toMapUnits = (side: number) => (IS_IOS ? side : PixelRatio.getPixelSizeForLayoutSize(side));
  return {
    top: toMapUnits(top),
    right: toMapUnits(right),
    bottom: toMapUnits(bottom),
    left: toMapUnits(left),
  };
}

/** The zoom level at which so many degrees are in sight. */
export const calcZoom = (longitudeDelta: number): number => Math.log2(360 / longitudeDelta);

/** @public How far a marker's picture has to move for its anchor, in fractions of its size, to stand on the point. */
export const getCenterOffsetForAnchorMarker = (
  anchor: { x: number; y: number },
  width: number,
  height: number,
) => ({
  x: width * (0.5 - anchor.x),
  y: height * (0.5 - anchor.y),
});

/** @public In radians. */
export const deg2rad = (degrees: number): number => (degrees * Math.PI) / 180;

export function getDistanceFromLatLonInKm(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const halfLatitude = deg2rad(lat2 - lat1) / 2;
  const halfLongitude = deg2rad(lon2 - lon1) / 2;
  const a =
    Math.sin(halfLatitude) ** 2 +
    Math.cos(deg2rad(lat1)) * Math.cos(deg2rad(lat2)) * Math.sin(halfLongitude) ** 2;
  return 6371 * 2 * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
