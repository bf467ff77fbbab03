/*
 * Puts a dozen places on a clustered map, joined by a line, with markers for single places and a
 * counting circle for clusters. When the map is ready it is fitted to all places, and the button
 * repeats that. The map reports back through state: the width of the visible region after each
 * move and the name of the last marker pressed. Pressing a cluster calls the zoom function the map
 * supplies and leaves that name alone.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { generateEdgePadding } from '@/base/maps';
import { StepButton } from '@/shared/buttons/StepButton';
import { UserMarker } from '@/shared/map/UserMarker';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { ClusteredMapView } from '@platform/ClusteredMapView';
import type { ClusteredMapHandle } from '@platform/ClusteredMapView.types';
import { MapMarker } from '@platform/MapMarker';
import { MapPolyline } from '@platform/MapPolyline';

import { Section } from '../Section';

/**
 * The region shown before the fit, and the centre around which the places are computed. Place 1
 * has index 0, so it lies 0.09 degrees east of it; by index 11 the factor 0.7 ** 11 is about 0.02,
 * and the place is less than 0.002 degrees away.
 */
const CITY = { latitude: 55.7558, longitude: 37.6176, latitudeDelta: 0.2, longitudeDelta: 0.2 };
const edgePadding = generateEdgePadding({ top: 60, right: 40, bottom: 40, left: 40 });

// Ever closer together, so that clusters fall apart level by level.
const places = Array.from({ length: 12 }, (_, index) => ({
  name: String(index + 1),
  location: {
    latitude: CITY.latitude + 0.05 * Math.sin(index) * 0.7 ** index,
    longitude: CITY.longitude + 0.09 * Math.cos(index) * 0.7 ** index,
  },
}));

/** Drag, throw, pinch, double tap, wheel; a press on a cluster opens it. */
export function MapSection() {
  const map = useRef<ClusteredMapHandle<(typeof places)[number]>>(null);
  const [pressed, setPressed] = useState('');
  // A formatted string, empty until the first region change ends. A width of 0.2 is kept as
  // "0.20".
  const [zoom, setZoom] = useState('');
  // Serves both the ready event and the button. The optional call makes it do nothing while there
  // is no map behind the ref.
  const showAll = () =>
    map.current?.fitToCoordinates(
      places.map(({ location }) => location),
      { edgePadding },
    );

  return (
    <Section title="ClusteredMapView">
      <ClusteredMapView
        ref={map}
        style={styles.map}
        initialRegion={CITY}
        edgePadding={edgePadding}
        showsUserLocation
        onMapReady={showAll}
        onRegionChangeComplete={({ longitudeDelta }) => setZoom(longitudeDelta.toPrecision(2))}
        data={places}
        renderMarker={({ name, location }) => (
          <UserMarker key={name} id={name} coordinate={location} onPress={() => setPressed(name)} />
        )}
        renderCluster={({ clusterId, coordinate, pointCount }, zoomIn) => (
          <MapMarker identifier={`cluster-${clusterId}`} coordinate={coordinate} onPress={zoomIn}>
            <View style={styles.cluster}>
              <TextVelmora font="VelmoraSansHeadBold" size={13}>
                {pointCount}
              </TextVelmora>
            </View>
          </MapMarker>
        )}
      >
        <MapPolyline
          coordinates={places.map(({ location }) => location)}
          strokeColor={APP_COLORS.MAIN_DARK}
          strokeWidth={3}
        />
      </ClusteredMapView>
      <TextVelmora size={14}>{`${zoom}° wide, pressed: ${pressed || 'nothing'}`}</TextVelmora>
      <StepButton kind="side" onPress={showAll}>
        Show all
      </StepButton>
    </Section>
  );
}

/**
 * The cluster's radius is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  map: { height: 360 },
  cluster: {
    width: 30,
    height: 30,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderRadius: 15,
    borderColor: APP_COLORS.VELMORA_BLUE,
    backgroundColor: APP_COLORS.WHITE,
  },
});
