/*
 * Draws a bordered box with the licence centred on one line in capitals. All measures derive from
 * `size`, so a caller scales the whole plate with one number, and the two style props are applied
 * last to override single parts.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { modifyVehicleLicense } from '@/base/modifyVehicleLicense';
import { scaleFontSize } from '@packages/scaling';

import { TextVelmora } from './TextVelmora';

type VehicleLicenseProps = {
  license?: string;
  /** The size of its letters; all the rest follows. */
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A car's number on its plate. */
export function VehicleLicense({ license, size = 14, containerStyle, textStyle }: VehicleLicenseProps) {
  // At the default 14 this gives 100.8 by 22.4 with a radius of 4.2, all before scaling. The
  // border, 0.7, is not scaled with the window.
  const plate = {
    width: scaleFontSize(size * 7.2),
    height: scaleFontSize(size * 1.6),
    borderRadius: scaleFontSize(size * 0.3),
    borderWidth: size / 20,
  };
  // The line is as high as the plate, so the two factors of 1.6 must change together.
  const letters = { fontSize: scaleFontSize(size), lineHeight: scaleFontSize(size * 1.6) };
  return (
    <View style={[styles.plate, plate, containerStyle]}>
      <TextVelmora
        font="VelmoraSansHeadMedium"
        numberOfLines={1}
        position="center"
        upperCase
        style={[letters, textStyle]}
      >
        {modifyVehicleLicense(license)}
      </TextVelmora>
    </View>
  );
}

const styles = StyleSheet.create({
  plate: {
    justifyContent: 'center',
    borderColor: APP_COLORS.VERY_LIGHT_GRAY_3,
    backgroundColor: APP_COLORS.WHITE,
  },
});
