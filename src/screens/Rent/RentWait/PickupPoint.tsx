/*
 * Shows where the car is handed over: a still map, a button to the full map, and the place in
 * words below. A delivery, where there is one, decides both the point and the address; otherwise
 * the dealership does, with its name and hours. Without a usable point the map falls back to the
 * default region and has no marker.
 */
import { useNavigation } from '@react-navigation/native';
import Maximize2 from 'lucide-react-native/icons/maximize-2';
import { StyleSheet, View } from 'react-native';

import { styles as commonStyles } from '@/base/look/styles';
import { USER_DEFAULT_REGION } from '@/base/regions';
import { APP_MAP_STYLE } from '@/shared/map/APP_MAP_STYLE';
import { UserMarker } from '@/shared/map/UserMarker';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { RowSeparator } from '@/shared/RowSeparator';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';
import { MapView } from '@platform/MapView';

import { MapButton } from '../MapButton';
import { PickupPlace } from '../PickupPlace';
import type { Waiting } from './loadWaiting';

/**
 * Wide enough for a city: 0.35 degrees of latitude are about 39 km from north to south.
 */
const CITY = { latitudeDelta: 0.35, longitudeDelta: 0.35 };

/** Where the car is handed over: at the dealership, or where the customer wants it brought. */
export function PickupPoint({ waiting: { dealer, delivery } }: { waiting: Waiting }) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  // Longitude comes first, and Number accepts coordinates sent as text. When there is no point at
  // all, both become 0.
  const [longitude, latitude] = (delivery ? delivery.point : dealer?.loc)?.coordinates.map(Number) ?? [0, 0];
  // A zero or unreadable coordinate makes the point unknown: NaN fails this check just as 0 does.
  const park = latitude && longitude ? { latitude, longitude } : undefined;
  // The dealership's name is a key of the locale; without one the place stays unnamed.
  const place: string | undefined = dealer?.rus_name && getLocale(dealer.rus_name);
  // The hours are told only when both ends are known: a start at 10:00 with an end of null gives
  // no line.
  const workday = dealer?.workday;

  // The map's key holds the coordinates, so a changed point mounts a new map. Otherwise a map
  // already on the screen would have no reason to take its initial region again.
  return (
    <>
      <RowSeparator locale="vehicle_pickup_point" />
      <View style={styles.map}>
        <MapView
          key={`${latitude} ${longitude}`}
          isStill
          showsUserLocation
          style={commonStyles.fill}
          customMapStyle={APP_MAP_STYLE}
          initialRegion={{ ...(park ?? USER_DEFAULT_REGION), ...CITY }}
        >
          {park && <UserMarker id="parkMarker" coordinate={park} />}
        </MapView>
        <MapButton
          icon={Maximize2}
          label="vehicle_pickup_point"
          style={styles.button}
          onPress={() =>
            navigation.navigate('RentWaitMap', {
              parkLat: latitude,
              parkLng: longitude,
              place,
              address: dealer?.address,
            })
          }
        />
      </View>
      {delivery ? (
        <PickupPlace place={getLocale('delivery_address')} address={delivery.address} />
      ) : (
        <PickupPlace
          place={place}
          address={dealer?.address}
          hours={
            workday?.start &&
            workday.end &&
            `${getLocale('you_can_pick_car')} ${workday.start} ${getLocale('till')} ${workday.end}`
          }
        />
      )}
    </>
  );
}

/**
 * The negative margin takes back the page's padding, so the map reaches both edges of the screen,
 * and the button gets the same padding inside it.
 */
const styles = StyleSheet.create({
  // It takes what the screen has left.
  map: { flexGrow: 1, minHeight: scaleHorizontal(160), marginHorizontal: -PAGE_PADDING },
  button: { right: PAGE_PADDING, bottom: PAGE_PADDING },
});
