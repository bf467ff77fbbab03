import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { usePictureChanges } from '@/shared/map/usePictureChanges';
import { scaleCircle } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';
import type { Coordinates } from '@platform/position.types';

/** Where the day's drive began or ended. */
export const NewYearGameMapMarker = ({ location }: { location: Coordinates }) => (
  <MapMarker
    identifier="marker_start_end_point"
    coordinate={location}
    tracksViewChanges={usePictureChanges('')}
  >
    <View style={styles.disc}>
      <View style={styles.dot} />
    </View>
  </MapMarker>
);

const styles = StyleSheet.create({
  disc: {
    ...scaleCircle(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
  dot: { ...scaleCircle(6), backgroundColor: APP_COLORS.WHITE },
});
