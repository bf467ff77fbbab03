/*
 * Shows a pin beside up to three lines of text: the name of the place, its address and its hours.
 * It is a plain function of its props, with no hooks or state.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

/**
 * The hours are an addition to a place or an address. Given alone they draw nothing, because the
 * outer condition looks at the other two.
 */
type PickupPlaceProps = { place?: string; address?: string; hours?: string };

/** Where a car is handed over. Nothing is drawn of what is not known. */
export const PickupPlace = ({ place, address, hours }: PickupPlaceProps) =>
  (place || address) && (
    <View style={styles.row}>
      <View style={styles.icon}>
        <Icon of={MapPin} size={20} />
      </View>
      <View style={styles.texts}>
        {place && (
          <TextVelmora font="VelmoraSansTextMedium" size={18} lineHeight={24}>
            {place}
          </TextVelmora>
        )}
        {address && <TextVelmora look="secondLine">{address}</TextVelmora>}
        {hours && (
          <TextVelmora look="caption" color={APP_COLORS.TEXT_DARK_GRAY_3}>
            {hours}
          </TextVelmora>
        )}
      </View>
    </View>
  );

/**
 * The column of texts takes the width that the icon and the gap leave, so a long address wraps
 * inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleHorizontal(16) },
  icon: {
    ...scaleCircle(36),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  texts: { flex: 1, gap: scaleHorizontal(4) },
});
