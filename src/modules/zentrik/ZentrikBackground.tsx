/*
 * Draws three rings round one centre with the car at half opacity over them, and lays the children
 * on top. The pictures are positioned absolutely and take no touches, so the children alone
 * receive presses and give the frame its width.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { scaleVertical } from '@packages/scaling';

import { renderCarImage } from './carPictures';

/** The car from above in rings, like a signal's. What lies on it is given as children. */
export const ZentrikBackground = ({ children }: { children: ReactNode }) => (
  <View style={styles.frame}>
    <View style={styles.pictures} pointerEvents="none">
      <Svg width={RINGS} height={RINGS} viewBox="0 0 338 338" style={styles.rings}>
        {[168.5, 132, 95].map((radius, place) => (
          <Circle
            key={radius}
            cx={169}
            cy={169}
            r={radius}
            fill={APP_COLORS.VELMORA_BLUE}
            fillOpacity={0.04}
            stroke={APP_COLORS.VELMORA_BLUE}
            strokeOpacity={0.14 + place * 0.1}
          />
        ))}
      </Svg>
      <CustomFastImage source={renderCarImage()} style={styles.car} />
    </View>
    {children}
  </View>
);

/**
 * As many units as the `viewBox` has: the outer ring's radius of 168.5 and half of its stroke of 1
 * make 169, which just reaches the edge uncut.
 */
const RINGS = scaleVertical(338);

const styles = StyleSheet.create({
  frame: { alignSelf: 'center', height: RINGS },
  pictures: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
  },
  rings: { position: 'absolute' },
  car: { width: scaleVertical(254), height: scaleVertical(356), opacity: 0.5 },
});
