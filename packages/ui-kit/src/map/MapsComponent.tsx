/*
 * Shows a map under a loader until the map reports that it is ready or a second has passed. Both
 * signals end in `start`, which lifts the loader, enables the buttons and moves to the user if the
 * place is known. Later moves come from the buttons and go through `mapRef`, which belongs to the
 * caller.
 */
import Car from 'lucide-react-native/icons/car';
import Navigation from 'lucide-react-native/icons/navigation';
import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import type { ReactNode, RefObject } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useLocale } from '@packages/localisation';
import { MapView } from '@platform/MapView';
import type { MapHandle, MapRegion } from '@platform/MapView.types';
import type { Coordinates } from '@platform/position.types';

import { APP_COLORS } from '../APP_COLORS';
import { PressableWithScaleEffect } from '../PressableWithScaleEffect';
import { scaleHorizontalUIKit } from '../scaling';

type MapsComponentProps = {
  mapRef: RefObject<MapHandle | null>;
  /** What the map shows. It always spans a hundredth of a degree. */
  initialRegion?: Coordinates & Partial<MapRegion>;
  /** Where the map moves once it is ready. */
  userCoordinates?: Coordinates;
  /**
   * Serves the car button alone. A marker for the car has to come in through `children`.
   */
  carCoordinates?: Coordinates;
  /** Buttons that lead to the car and to the user. */
  showControls?: boolean;
  /**
   * Before scaling: the component scales it by the screen's width, like its own width.
   */
  height?: number;
  /** Markers. */
  children?: ReactNode;
};

export function MapsComponent({
  mapRef,
  initialRegion,
  userCoordinates,
  carCoordinates,
  showControls = true,
  height = 188,
  children,
}: MapsComponentProps) {
  const { getLocale } = useLocale();
  const [isReady, setIsReady] = useState(false);
  // Does nothing while the place is unknown or the map is not mounted.
  const moveTo = (center?: Coordinates) => center && mapRef.current?.animateCamera({ center });

  function start() {
    // The map's signal and the timer may both arrive. Without this check the later one would pull
    // the map back to the user after it had been moved elsewhere.
    if (isReady) return;
    setIsReady(true);
    moveTo(userCoordinates);
  }
  // Gives the timer the `isReady` and `userCoordinates` of the latest render, not those from when
  // it was set.
  const startAnyway = useEffectEvent(start);
  // Some maps never say that they are ready.
  const places = JSON.stringify([userCoordinates, carCoordinates]);
  // `places` is text, so new objects with the same numbers do not restart the wait. A real change
  // does: one that comes after 600 ms puts the fallback at 1600 ms. Once the map is ready, a
  // further run ends at the check in `start`.
  useEffect(() => {
    const timer = setTimeout(() => startAnyway(), 1000);
    return () => clearTimeout(timer);
  }, [mapRef, places]);

  // A new record would take the map back to where it began.
  const { latitude, longitude } = initialRegion ?? {};
  // Depends on the two numbers and not on the object that holds them. The comparison is with
  // undefined because 0 is a real latitude and longitude.
  const region = useMemo(
    () =>
      latitude === undefined || longitude === undefined
        ? undefined
        : { latitude, longitude, latitudeDelta: 0.01, longitudeDelta: 0.01 },
    [latitude, longitude],
  );
  return (
    <View style={[styles.block, { height: scaleHorizontalUIKit(height) }]}>
      <MapView ref={mapRef} style={styles.map} region={region} onMapReady={start}>
        {children}
      </MapView>
      {!isReady && (
        <View style={styles.loader}>
          <ActivityIndicator color={APP_COLORS.UI_PROGRESSIVE_BLUE} />
        </View>
      )}
      {showControls && (
        <View style={styles.controls}>
          <PressableWithScaleEffect
            accessibilityLabel={getLocale('where_the_car_is')}
            disabled={!isReady || !carCoordinates}
            style={styles.button}
            onPress={() => moveTo(carCoordinates)}
          >
            <Car size={scaleHorizontalUIKit(18)} color={getIconColour(carCoordinates)} />
          </PressableWithScaleEffect>
          <PressableWithScaleEffect
            accessibilityLabel={getLocale('my_location')}
            disabled={!isReady || !userCoordinates}
            style={styles.button}
            onPress={() => moveTo(userCoordinates)}
          >
            <Navigation size={scaleHorizontalUIKit(16)} color={getIconColour(userCoordinates)} />
          </PressableWithScaleEffect>
        </View>
      )}
    </View>
  );
}

/**
 * Looks at the target alone, so an icon can be dark already while its button still waits for the
 * map.
 */
const getIconColour = (target?: Coordinates) => (target ? APP_COLORS.MAIN_DARK : APP_COLORS.UI_GRAY_1);

const BUTTON = scaleHorizontalUIKit(32);

/**
 * The map fills the block, and the loader and the buttons lie over it because they are drawn after
 * it.
 */
const styles = StyleSheet.create({
  block: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontalUIKit(343),
    maxWidth: '100%',
  },
  map: { ...StyleSheet.absoluteFill, borderRadius: 8, overflow: 'hidden' },
  loader: {
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: scaleHorizontalUIKit(188),
    borderRadius: 8,
    backgroundColor: APP_COLORS.UI_GRAY_2,
  },
  controls: { position: 'absolute', bottom: 16, left: 16 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON,
    height: BUTTON,
    marginBottom: scaleHorizontalUIKit(10),
    borderRadius: 4,
    backgroundColor: APP_COLORS.UI_WHITE_OPACITY_08,
  },
});
