/*
 * Draws a map marker as a coloured disc of size 12 around a white one of size 6. The colour is
 * also the look handed to usePictureChanges, so a new colour lets the map take the marker's
 * picture again for half a second.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleCircle } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';
import type { MapMarkerProps } from '@platform/MapMarker.types';

import { usePictureChanges } from './usePictureChanges';

type DotMarkerProps = Pick<MapMarkerProps, 'identifier' | 'coordinate' | 'zIndex'> & { color: string };

/** A small disc with a white centre, for a place without a name. */
export const DotMarker = ({ color, ...place }: DotMarkerProps) => (
  <MapMarker {...place} tracksViewChanges={usePictureChanges(color)}>
    <View style={[styles.disc, { backgroundColor: color }]}>
      <View style={styles.centre} />
    </View>
  </MapMarker>
);

const styles = StyleSheet.create({
  disc: { ...scaleCircle(12), alignItems: 'center', justifyContent: 'center' },
  centre: { ...scaleCircle(6), backgroundColor: APP_COLORS.WHITE },
});
