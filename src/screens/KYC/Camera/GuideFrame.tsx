/*
 * Shades its whole area except for the places that `getGuideShapes` returns, and outlines those.
 * The layout reports the size into state, and the next render works out the places from it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Mask, Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';

import type { CameraGuide } from './CameraGuide';
import { getGuideShapes } from './getGuideShapes';

/** Also stands behind the words above the frame. */
export const SHADE = '#0A142099';
const MARGIN = 16;

/** Dims the picture round the place where the document belongs. */
export function GuideFrame({ shape }: Pick<CameraGuide, 'shape'>) {
  // At zero size the scale is negative, so `getGuideShapes` returns no places and only the shade
  // is drawn until the layout is known.
  const [size, setSize] = useState({ width: 0, height: 0 });
  const places = getGuideShapes(shape, size, MARGIN);
  // In the mask, white keeps the shade and black cuts it away. The places lie one below another,
  // so `y` differs and can serve as the key.
  return (
    <View style={styles.frame} onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}>
      <Svg width="100%" height="100%">
        <Mask id="roundPlaces">
          <Rect width="100%" height="100%" fill="white" />
          {places.map((place) => (
            <Rect key={place.y} {...place} fill="black" />
          ))}
        </Mask>
        <Rect width="100%" height="100%" fill={SHADE} mask="url(#roundPlaces)" />
        {places.map((place) => (
          <Rect key={place.y} {...place} fill="none" stroke={APP_COLORS.WHITE} strokeWidth={3} />
        ))}
      </Svg>
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1 } });
