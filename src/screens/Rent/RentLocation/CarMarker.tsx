/*
 * Draws a car as a map marker at a given place and angle, with a picture of its own unless the
 * caller brings another. The picture's box is scaled by the screen's width, and whether the map
 * has to follow changes of the picture is asked from usePictureChanges.
 */
import { memo } from 'react';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { usePictureChanges } from '@/shared/map/usePictureChanges';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';
import type { Coordinates } from '@platform/position.types';

type CarMarkerProps = {
  /**
   * memo compares props by reference: a new object with the same numbers draws the marker again,
   * so callers do well to keep it.
   */
  coordinate: Coordinates;
  /** Degrees, clockwise. */
  rotation?: number;
  onPress?: () => void;
  carImage?: ReactNode;
};

/** A car on the map. */
export const CarMarker = memo(function CarMarker({
  coordinate,
  rotation = 0,
  onPress,
  carImage = <CarFromAbove />,
}: CarMarkerProps) {
  const { text } = useLocale('where_the_car_is');
  const isChanging = usePictureChanges('car');
  return (
    <MapMarker
      identifier="car"
      coordinate={coordinate}
      rotation={rotation}
      tracksViewChanges={isChanging}
      accessibilityLabel={text ?? undefined}
      onPress={onPress}
    >
      <View style={{ width: scaleHorizontal(26), height: scaleHorizontal(38) }}>{carImage}</View>
    </MapMarker>
  );
});

/**
 * The drawing measures 26 by 38, like the box around it, and so fills it undistorted. The bar from
 * 2 to 24 comes first: the body from 4 to 22 covers its middle and leaves 2 units showing on
 * either side.
 */
const CarFromAbove = () => (
  <Svg width="100%" height="100%" viewBox="0 0 26 38">
    <Path d="M2 12H24V14H2Z" fill={APP_COLORS.DARK_BLUE} />
    <Path
      d="M4 9Q4 1 13 1Q22 1 22 9V32Q22 37 17 37H9Q4 37 4 32Z"
      fill={APP_COLORS.VELMORA_BLUE}
      stroke={APP_COLORS.WHITE}
    />
    <Path
      d="M6 14Q13 8 20 14L18.500 18H7.500ZM7.500 30H18.500L19.500 33Q13 35 6.500 33Z"
      fill={APP_COLORS.DARK_BLUE}
    />
    <Rect x={7.5} y={18} width={11} height={12} rx={1} fill={APP_COLORS.VELMORA_BLUE_LIGHT} />
  </Svg>
);
