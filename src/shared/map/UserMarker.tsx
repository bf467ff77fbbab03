import { View } from 'react-native';

import { MapPin } from '@/shared/pictures/MapPin';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';
import type { Coordinates } from '@platform/position.types';

import { usePictureChanges } from './usePictureChanges';

type UserMarkerProps = {
  id: string | number;
  coordinate: Coordinates;
  onPress?: () => void;
  /** Degrees, clockwise. */
  rotation?: number;
  /** What a screen reader calls it: a dealership, unless it has a name of its own. */
  accessibilityLabel?: string;
  /** For one of several: the chosen pin is blue and lies in front, the others are white. */
  isChosen?: boolean;
};

/** A pin on the map. */
export function UserMarker({
  id,
  coordinate: { latitude, longitude },
  onPress,
  rotation = 0,
  accessibilityLabel,
  isChosen,
}: UserMarkerProps) {
  const { text } = useLocale('dealership');
  const isPale = isChosen === false;
  const isChanging = usePictureChanges(String(isPale));
  return (
    <MapMarker
      key={id}
      identifier={`pin-${id}`}
      coordinate={{ latitude, longitude }}
      rotation={rotation}
      anchor={{ x: 0.5, y: 1 }}
      zIndex={isChosen ? 1 : 0}
      tracksViewChanges={isChanging}
      accessibilityLabel={accessibilityLabel ?? text ?? undefined}
      onPress={onPress}
    >
      <View style={{ width: scaleHorizontal(30), height: scaleHorizontal(40) }}>
        <MapPin isPale={isPale} />
      </View>
    </MapMarker>
  );
}
