/*
 * Shows a picture of the car beside two lines of text: its name above, its license plate below.
 * All of it comes from the vehicle hook, so the caller passes nothing but an optional style for
 * the row.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_NEW_COLORS, NEWER_COLORS } from '@/base/look/newerPalettes';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { renderCarIcon } from './carPictures';
import { renderVehicleLicense } from './renderVehicleLicense';
import { useVehicle } from './useVehicle';

/** Which car the key belongs to. */
export function CarInfo({ innerStyle }: { innerStyle?: StyleProp<ViewStyle> }) {
  // A missing license becomes an empty string, so the formatter gets a string either way.
  // Manufacturer and model may be missing too: empty parts are filtered out before joining, which
  // leaves 'Harlow' alone without a leading space.
  const { manufacturer, model, license = '' } = useVehicle();
  return (
    <View style={[styles.row, innerStyle]}>
      <CustomFastImage source={renderCarIcon()} style={styles.logo} />
      <View style={styles.texts}>
        <TextVelmora
          font="VelmoraSansTextRegular"
          size={16}
          lineHeight={20}
          color={NEWER_COLORS.BLACK}
          numberOfLines={1}
        >
          {[manufacturer, model].filter(Boolean).join(' ')}
        </TextVelmora>
        <TextVelmora
          font="VelmoraSansHeadMedium"
          size={14}
          lineHeight={20}
          color={APP_NEW_COLORS.MAIN_BLUE}
          upperCase
        >
          {renderVehicleLicense(license)}
        </TextVelmora>
      </View>
    </View>
  );
}

/**
 * The texts take the width that the picture leaves, and a long name is cut to one line.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(12), width: '100%' },
  logo: { width: scaleHorizontal(40), height: scaleHorizontal(40), borderRadius: 8 },
  texts: { flex: 1 },
});
