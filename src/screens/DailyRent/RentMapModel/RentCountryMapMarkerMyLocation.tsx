import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { usePictureChanges } from '@/shared/map/usePictureChanges';
import { scaleCircle } from '@packages/scaling';
import { MapMarker } from '@platform/MapMarker';
import type { Coordinates } from '@platform/position.types';

/** Where the customer is. */
export const RentCountryMapMarkerMyLocation = ({ coordinate }: { coordinate: Coordinates }) => (
  <MapMarker
    identifier="marker-my-location"
    coordinate={coordinate}
    zIndex={2}
    tracksViewChanges={usePictureChanges('')}
  >
    <View style={styles.dot}>
      <View style={styles.centre} />
    </View>
  </MapMarker>
);

const styles = StyleSheet.create({
  dot: {
    ...scaleCircle(12),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.DARK_RED,
  },
  centre: { ...scaleCircle(6), backgroundColor: APP_COLORS.WHITE },
});
