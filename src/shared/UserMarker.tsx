/*
 * Draws a pin at a coordinate of the map, in a box of fixed scaled size, and hands presses on to
 * the caller.
 */
import { View } from 'react-native';

import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';
import type { MapPoint } from '@platform/MapView.types';

import { MapPin } from './pictures/MapPin';

type UserMarkerProps = {
  id: string | number;
  coordinate: MapPoint;
  onPress?: () => void;
  /** Degrees, clockwise. */
  rotation?: number;
};

/** A pin on the map. */
export function UserMarker({
  id,
  coordinate: { latitude, longitude },
  onPress,
  rotation = 0,
}: UserMarkerProps) {
  // The anchor is the middle of the bottom edge (x 0.5, y 1), so the pin stands on the coordinate
  // instead of covering it. Another `id` changes the key, which mounts a new marker.
  return (
    <MapMarker
      key={id}
      identifier={`pin-${id}`}
      coordinate={{ latitude, longitude }}
      rotation={rotation}
      anchor={{ x: 0.5, y: 1 }}
      onPress={onPress}
    >
      <View style={{ width: scaleHorizontal(30), height: scaleVertical(40) }}>
        <MapPin />
      </View>
    </MapMarker>
  );
}
