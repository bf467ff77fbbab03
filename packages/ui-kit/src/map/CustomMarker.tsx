/*
 * Draws a car or a tanker in the middle of a round halo and places it on the map at the given
 * coordinates. Every render hands the map a fresh copy of the coordinates.
 */
import CarFront from 'lucide-react-native/icons/car-front';
import Truck from 'lucide-react-native/icons/truck';
import { StyleSheet, View } from 'react-native';

import { MapMarker } from '@platform/MapMarker';
import type { Coordinates } from '@platform/position.types';

import { APP_COLORS } from '../APP_COLORS';
import { IS_ANDROID } from '../constants';
import { scaleHorizontalUIKit } from '../scaling';

type CustomMarkerProps = {
  coordinates: Coordinates;
  /** A fuel tanker, not a car. */
  tanker?: boolean;
};

/**
 * Shares of the marker's width and height that say which point of it lies on the coordinates. They
 * depend on the size and padding of `styles.view`, so a change there needs both pairs adjusted.
 */
const ANCHOR = IS_ANDROID ? { x: 0.22, y: 0.6 } : { x: 0.54, y: 0.7 };

/** A car on the map, in a halo. */
export const CustomMarker = ({ coordinates, tanker = false }: CustomMarkerProps) => (
  <MapMarker coordinate={{ ...coordinates }} anchor={ANCHOR}>
    <View style={styles.view}>
      <View style={styles.halo}>
        {tanker ? (
          <Truck size={scaleHorizontalUIKit(37)} {...look} />
        ) : (
          <CarFront size={scaleHorizontalUIKit(30)} {...look} />
        )}
      </View>
    </View>
  </MapMarker>
);

const look = { strokeWidth: 1.5, color: APP_COLORS.MAIN_DARK };

/**
 * Serves as width, height and radius alike: equal sides with a radius of at least half a side make
 * a circle.
 */
const HALO = scaleHorizontalUIKit(80);

const styles = StyleSheet.create({
  view: { width: scaleHorizontalUIKit(183), height: scaleHorizontalUIKit(140), paddingTop: 37 },
  halo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: HALO,
    height: HALO,
    borderWidth: 2,
    borderRadius: HALO,
    borderColor: APP_COLORS.UI_PREGRESSIVE_BLUE_03,
    backgroundColor: APP_COLORS.UI_SECONDARY_02,
  },
});
