/*
 * Shows the offered car's picture with a button below it, and both open the car's page through
 * useCarPage. The id may arrive after the first render: until then there is nothing to press,
 * though a picture appears as soon as its address is known. The pale form differs in size, colour
 * and font, and is the only one with a spinner.
 */
import Info from 'lucide-react-native/icons/info';
import { StyleSheet, View } from 'react-native';

import type { VehicleId } from '@/api/VehicleId';
import { getVehicleDetails } from '@/api/vehicles';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { PressArea } from '@/shared/buttons/PressArea';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Icon } from '@/shared/Icon';
import { Loader } from '@/shared/loading/Loader';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useCarPage } from '@/shared/useCarPage';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type OfferedCarProps = {
  /** Absent until the car is known. */
  vehicleID?: VehicleId;
  /** The address of its picture. */
  picture?: string;
  /** The button is as wide as the page, and blue; a spinner keeps the car's place. */
  isPale?: boolean;
};

/** The car that would be booked. It leads to the page about it. */
export function OfferedCar({ vehicleID, picture, isPale = false }: OfferedCarProps) {
  // While awaited is set, the button reports itself busy and its icon is pending. It is not
  // disabled by this; only a missing id does that.
  const { openCarPage, awaited } = useCarPage(getVehicleDetails);
  // One handler serves picture and button, so they become pressable together. Its absence also
  // stands for "car not known yet" further down.
  const press = vehicleID === undefined ? undefined : () => openCarPage(vehicleID);
  const color = isPale ? APP_COLORS.VELMORA_BLUE : APP_COLORS.MAIN_DARK;
  // The spinner depends on the id and not on the picture: it goes once vehicleID arrives, even if
  // there is no picture by then.
  return (
    <View style={styles.block}>
      <PressArea style={styles.place} onPress={press}>
        {picture && <CustomFastImage source={{ uri: picture }} style={styles.picture} />}
        {isPale && !press && <Loader position="block" />}
      </PressArea>
      <Touchable
        aria-busy={Boolean(awaited)}
        disabled={!press}
        style={[styles.button, isPale && styles.wide]}
        hitSlop={4}
        onPress={press}
      >
        <Icon of={Info} size={16} color={color} isPending={Boolean(awaited)} />
        <TextVelmora
          look="secondLine"
          locale="read_more_about_the_car"
          font={isPale ? 'VelmoraSansTextBold' : undefined}
          color={color}
        />
      </Touchable>
    </View>
  );
}

/**
 * wide is applied after button, so its stretch replaces the centring and its height of 40 the 36.
 */
const styles = StyleSheet.create({
  block: { gap: scaleVertical(12) },
  // It is kept free until the picture comes.
  place: { height: scaleVertical(160) },
  picture: { flex: 1 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    gap: scaleHorizontal(4),
    height: scaleHorizontal(36),
    paddingHorizontal: scaleHorizontal(16),
    borderWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_GRAY,
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
  },
  wide: { alignSelf: 'stretch', gap: scaleHorizontal(8), height: scaleHorizontal(40) },
});
