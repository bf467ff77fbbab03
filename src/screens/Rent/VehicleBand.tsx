import { StyleSheet, View } from 'react-native';

import type { SessionVehicle } from '@/api/driving';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { VehicleInfoCard } from './VehicleInfoCard';

/** For the `top` of a page: the car that all of it is about. */
export const VehicleBand = ({ vehicle }: { vehicle: SessionVehicle }) => (
  <View style={styles.band}>
    <VehicleInfoCard vehicle={vehicle} />
  </View>
);

const styles = StyleSheet.create({
  // It fills what the page keeps free round its top, and its lower line lies where the page draws its own.
  band: {
    marginTop: scaleVertical(-16),
    marginBottom: scaleVertical(-12) - 1,
    marginHorizontal: -PAGE_PADDING,
    paddingVertical: scaleHorizontal(12),
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
