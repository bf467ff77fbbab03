/*
 * Renders the vehicle from the route's params as a gallery above a column of coloured tiles, and
 * loads nothing itself. The engine's values become texts on the way: drivetrain and transmission
 * serve as locale keys, the fuel type gets its key from getFuelName, and power gets its unit. A
 * tile whose value is missing is still shown, with its title alone.
 */
import { StyleSheet, View, useWindowDimensions } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NBSP } from '@/base/NBSP';
import type { ScreenProps } from '@/base/ScreenProps';
import { Page } from '@/shared/pages/Page';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { getFuelName } from '../getFuelName';
import { Gallery } from './Gallery';
import { RentDetailsProperty } from './RentDetailsProperty';

/** A car, or a trim in one of its colours: what it looks like and what it has. */
export function RentDetails({ route }: ScreenProps<'RentDetails'>) {
  const { getLocale } = useLocale();
  const { width } = useWindowDimensions();
  // The defaults stand in for undefined only. A null list or engine would throw when it is spread
  // or destructured.
  const { gallery = [], images = [], color, engine = {} } = route.params.vehicle;
  const { caption, displacement, power, fuel_type, drivetrain, transmission } = engine;
  // Keyed by width, the gallery is mounted anew when the window's width changes, as on a turn of
  // the device, and starts again at the first picture. The && before getLocale keeps a missing
  // value from being looked up as a key.
  return (
    <Page contentContainerStyle={styles.page}>
      <Gallery key={width} paths={[...gallery, ...images]} width={width} />
      <View style={styles.properties}>
        <RentDetailsProperty
          locale="equipment"
          description={caption}
          backgroundColor={APP_COLORS.ONAHAU}
          color={APP_COLORS.VELMORA_BLUE}
        />
        <RentDetailsProperty locale="color" description={color} backgroundColor={APP_COLORS.INDIGO_WHITE} />
        <RentDetailsProperty
          locale="engine"
          description={displacement}
          backgroundColor={APP_COLORS.BLUE_LIGHT}
        />
        <RentDetailsProperty
          locale="power"
          description={power && `${power}${NBSP}${getLocale('horsepower_abbreviation')}`}
          backgroundColor={APP_COLORS.BLUE_LIGHT}
        />
        <RentDetailsProperty
          locale="fuel"
          description={fuel_type && getLocale(getFuelName(fuel_type))}
          backgroundColor={APP_COLORS.VERY_LIGHT_PINK}
        />
        <RentDetailsProperty
          locale="drive"
          description={drivetrain && getLocale(drivetrain)}
          backgroundColor={APP_COLORS.VERY_LIGHT_PINK}
        />
        <RentDetailsProperty
          locale="transmission"
          description={transmission && getLocale(transmission)}
          backgroundColor={APP_COLORS.VERY_LIGHT_PINK}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { gap: 0 },
  properties: { gap: scaleHorizontal(8) },
});
