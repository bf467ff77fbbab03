/*
 * Shows a car's picture beside its model and licence plate. The caller hands over the car, and
 * nothing is loaded or kept here apart from the picture, whose address goes through
 * `getSizedImageUrl` first.
 */
import { StyleSheet, View } from 'react-native';

import type { SessionVehicle } from '@/api/driving';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { VehicleLicense } from '@/shared/texts/VehicleLicense';
import { scaleHorizontal } from '@packages/scaling';

/**
 * Just these three fields are asked for, so a caller needs no whole `SessionVehicle`.
 */
type VehicleInfoCardProps = { vehicle: Pick<SessionVehicle, 'model' | 'license' | 'image'> };

/** The rented car in one line. */
export const VehicleInfoCard = ({ vehicle }: VehicleInfoCardProps) => (
  <View style={styles.row}>
    {vehicle.image && (
      <CustomFastImage source={{ uri: getSizedImageUrl(vehicle.image) }} style={styles.picture} />
    )}
    <View style={styles.texts}>
      <TextVelmora font="VelmoraSansHeadMedium" size={18} lineHeight={24} upperCase>
        {vehicle.model}
      </TextVelmora>
      <VehicleLicense license={vehicle.license} />
    </View>
  </View>
);

/**
 * The picture has a fixed width, so `flexShrink` on the texts makes a long model name give way.
 * Without a picture the texts stand alone in the centre.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaleHorizontal(32) },
  picture: { width: scaleHorizontal(160), height: scaleHorizontal(66) },
  texts: { flexShrink: 1, alignItems: 'flex-start', gap: scaleHorizontal(7) },
});
