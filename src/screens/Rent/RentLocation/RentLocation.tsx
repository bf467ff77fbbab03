/*
 * Shows a map with the rented car and a button that asks for its place again. The first place
 * comes with the page and decides between the map and the loading state; a refreshed one is kept
 * apart and takes precedence from then on. Both come from findCar, which returns a failed answer
 * as it is, so that the hooks can treat it as a failure.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { styles as commonStyles } from '@/base/look/styles';
import { StepButton } from '@/shared/buttons/StepButton';
import { Loading } from '@/shared/Loading';
import { APP_MAP_STYLE } from '@/shared/map/APP_MAP_STYLE';
import { useAction } from '@/shared/useAction';
import { useAnswer } from '@/shared/useAnswer';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';
import { sleep } from '@packages/ui-kit/sleep';
import { MapView } from '@platform/MapView';
import type { MapHandle } from '@platform/MapView.types';
import type { Coordinates } from '@platform/position.types';
import { useToastFloor } from '@platform/toastFloor';

import { useOwnPosition } from '../useOwnPosition';
import { CarMarker } from './CarMarker';

const SURROUNDINGS = { latitudeDelta: 0.03, longitudeDelta: 0.15 };
/** Milliseconds in which one notices that the button has done something: the car often stands where it stood. */
const NOTICEABLE = 600;

/** Where the rented car stands, and where the customer does. */
export function RentLocation() {
  useOwnPosition();
  const { bottom } = useSafeAreaInsets();
  // The button and the toasts share this distance, so a change here moves both.
  const distance = scaleHorizontal(20) + bottom;
  const keepToastsAbove = useToastFloor(distance);
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const map = useRef<MapHandle>(null);
  const { answer: firstPlace, ...loading } = useAnswer(() => findCar(vehicleID), [vehicleID]);
  const [newPlace, setNewPlace] = useState<Coordinates>();
  // Both waits run together: an answer after 200 ms still leaves the button pending for 600, while
  // one after two seconds isn't lengthened. Index 0 picks the place and drops what sleep gives.
  const { run: refresh, isRunning } = useAction(
    async () => (await Promise.all([findCar(vehicleID), sleep(NOTICEABLE)]))[0],
    {
      onDone(place) {
        setNewPlace(place);
        // The marker follows the state, but the camera has to be moved by hand. The map may be
        // gone by now, hence the question mark.
        map.current?.animateToRegion({ ...place, ...SURROUNDINGS });
      },
    },
  );

  // Until a refresh succeeds, the first place holds; a failed refresh leaves the map as it was.
  const place = newPlace ?? firstPlace;
  if (!place) return <Loading {...loading} />;
  return (
    <View style={commonStyles.fill}>
      <MapView
        ref={map}
        style={commonStyles.fill}
        customMapStyle={APP_MAP_STYLE}
        initialRegion={{ ...place, ...SURROUNDINGS }}
        showsUserLocation
      >
        <CarMarker coordinate={place} />
      </MapView>
      <StepButton
        locale="refresh"
        pending={isRunning}
        style={[styles.button, { bottom: distance }]}
        onLayout={keepToastsAbove}
        onPress={() => void refresh()}
      />
    </View>
  );
}

/** Nothing when the car has not told where it is: a guess would send the customer to the wrong street. */
async function findCar(vehicleID: VehicleId) {
  const driving = await getDriving(vehicleID);
  if (!isGoodAnswer(driving)) return driving;
  // The service gives longitude first: [60.6, 56.8] becomes latitude 56.8 and longitude 60.6.
  // Turning the two names round would put the car in another country.
  const [longitude, latitude] = driving.device?.loc?.coordinates ?? [];
  // A coordinate that is absent or zero counts as unknown.
  return longitude && latitude ? { latitude, longitude } : undefined;
}

const styles = StyleSheet.create({
  button: { position: 'absolute', right: scaleHorizontal(20), left: scaleHorizontal(20) },
});
