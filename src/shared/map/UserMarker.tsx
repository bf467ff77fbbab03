import { View } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';
import type { Coordinates } from '@platform/position.types';

import { MapPin } from '@/shared/pictures/MapPin';

type UserMarkerProps = {
  id: string | number;
  coordinate: Coordinates;
  onPress?: () => void;
  /** Degrees, clockwise. */
  rotation?: number;
  /** What a screen reader calls it: a dealership, unless it has a name of its own. */
  accessibilityLabel?: string;
};

/** A pin on the map. */
export function UserMarker({
  id,
  coordinate: { latitude, longitude },
  onPress,
  rotation = 0,
  accessibilityLabel,
}: UserMarkerProps) {
  const { text } = useLocale('dealership');
  return (
    <MapMarker
      key={id}
      identifier={`pin-${id}`}
      coordinate={{ latitude, longitude }}
      rotation={rotation}
      anchor={{ x: 0.5, y: 1 }}
      accessibilityLabel={accessibilityLabel ?? text ?? undefined}
      onPress={onPress}
    >
      <View style={{ width: scaleHorizontal(30), height: scaleVertical(40) }}>
        <MapPin />
      </View>
    </MapMarker>
  );
}
