import { useRef, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';

import { MapMarker } from '@platform/MapMarker';
import { MapPolyline } from '@platform/MapPolyline';
import { MapView } from '@platform/MapView';
import type { MapHandle, MapRegion } from '@platform/MapView.types';

const CITY = { latitude: 55.7558, longitude: 37.6176, latitudeDelta: 0.1, longitudeDelta: 0.1 };
const places = [
  { latitude: 55.77, longitude: 37.6 },
  { latitude: 55.75, longitude: 37.64 },
  { latitude: 55.742, longitude: 37.6 },
];

export function MapSection() {
  const map = useRef<MapHandle>(null);
  const [region, setRegion] = useState<MapRegion>();
  const [pressed, setPressed] = useState<number>();

  return (
    <View style={styles.section}>
      <MapView
        ref={map}
        style={styles.map}
        initialRegion={CITY}
        showsUserLocation
        onMapReady={() => map.current?.fitToCoordinates(places)}
        onRegionChangeComplete={setRegion}
      >
        <MapPolyline coordinates={places} strokeColor="#434450" strokeWidth={3} />
        {places.map((coordinate, index) => (
          <MapMarker
            key={index}
            identifier={`place-${index}`}
            coordinate={coordinate}
            onPress={() => setPressed(index)}
          >
            <View style={[styles.badge, index === pressed && styles.chosen]}>
              <Text>{index + 1}</Text>
            </View>
          </MapMarker>
        ))}
      </MapView>
      <Text testID="region">{JSON.stringify(region)}</Text>
      <Button title="Fit" onPress={() => map.current?.fitToCoordinates(places)} />
      <Button
        title="Fly"
        onPress={() => map.current?.animateCamera({ center: places[1], zoom: 17 }, { duration: 1000 })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { flex: 1 },
  map: { flex: 1 },
  badge: {
    width: 36,
    height: 36,
    borderRadius: 18,
    backgroundColor: '#fff',
    borderWidth: 2,
    borderColor: '#00AAD2',
    alignItems: 'center',
    justifyContent: 'center',
  },
  chosen: { backgroundColor: '#00AAD2' },
});
