/*
 * Draws a map round the coordinates that come with the route. Whether there are any decides three
 * things at once: the region it opens on, the marker, and the button that brings the map back to
 * the car. Without them the map opens on the default region with neither marker nor button, though
 * the place and address can still stand below.
 */
import Locate from 'lucide-react-native/icons/locate';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { styles as commonStyles } from '@/base/look/styles';
import { USER_DEFAULT_REGION } from '@/base/regions';
import type { ScreenProps } from '@/base/ScreenProps';
import { APP_MAP_STYLE } from '@/shared/map/APP_MAP_STYLE';
import { UserMarker } from '@/shared/map/UserMarker';
import { Bottom } from '@/shared/pages/Bottom';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { SCREEN_HEIGHT } from '@packages/scaling';
import { MapView } from '@platform/MapView';
import type { MapHandle } from '@platform/MapView.types';

import { MapButton } from '../MapButton';
import { PickupPlace } from '../PickupPlace';
import { useOwnPosition } from '../useOwnPosition';

/**
 * Spread last, it overrides any span in the region before it. Opening and returning thus show the
 * same section.
 */
const STREETS = { latitudeDelta: 0.017, longitudeDelta: 0.017 };

/** Where the booked car waits, with the streets round it. */
export function RentWaitMap({ route }: ScreenProps<'RentWaitMap'>) {
  useOwnPosition();
  const { parkLat, parkLng, place, address } = route.params;
  const map = useRef<MapHandle>(null);
  // Both are needed. A missing one, or a zero, counts as no position.
  const park = parkLat && parkLng ? { latitude: parkLat, longitude: parkLng } : undefined;
  return (
    <View style={commonStyles.fill}>
      <MapView
        ref={map}
        style={commonStyles.fill}
        customMapStyle={APP_MAP_STYLE}
        initialRegion={{ ...(park ?? USER_DEFAULT_REGION), ...STREETS }}
        showsUserLocation
      >
        {park && <UserMarker id="userMarker" coordinate={park} accessibilityLabel={place} />}
      </MapView>
      {park && (
        <MapButton
          icon={Locate}
          label="vehicle_pickup_point"
          style={styles.button}
          onPress={() => map.current?.animateToRegion({ ...park, ...STREETS })}
        />
      )}
      {(place || address) && (
        <Bottom>
          <PickupPlace place={place} address={address} />
        </Bottom>
      )}
    </View>
  );
}

/**
 * On a screen 800 high the button's top is at 800 / 2 - 80 = 320.
 */
const styles = StyleSheet.create({ button: { top: SCREEN_HEIGHT / 2 - 80, right: PAGE_PADDING } });
