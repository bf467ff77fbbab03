import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { createRef } from 'react';
import { Text } from 'react-native';

import { ClusteredMapView } from './ClusteredMapView';
import type { ClusteredMapHandle } from './ClusteredMapView.types';
import { MapMarker } from './MapMarker';

type Place = { name: string; location: { latitude: number; longitude: number } };

const place = (name: string, latitude: number, longitude: number): Place => ({
  name,
  location: { latitude, longitude },
});
// Two pairs and a place of its own: the first pair is 100 m wide, the second 3 km.
const data = [
  place('a', 55.75, 37.6),
  place('b', 55.751, 37.6),
  place('c', 55.85, 37.7),
  place('d', 55.85, 37.75),
  place('e', 55.7, 37.3),
];
const edgePadding = { top: 50, right: 50, bottom: 50, left: 50 };

function renderMap(onRegionChangeComplete?: () => void) {
  const map = createRef<ClusteredMapHandle<Place>>();
  render(
    <ClusteredMapView
      ref={map}
      initialRegion={{ latitude: 55.75, longitude: 37.6, latitudeDelta: 1, longitudeDelta: 1 }}
      data={data}
      edgePadding={edgePadding}
      onRegionChangeComplete={onRegionChangeComplete}
      renderMarker={({ name, location }) => (
        <MapMarker key={name} identifier={name} coordinate={location}>
          <Text>{name}</Text>
        </MapMarker>
      )}
      renderCluster={({ clusterId, coordinate, pointCount }, zoomIn) => (
        <MapMarker identifier={`cluster-${clusterId}`} coordinate={coordinate} onPress={zoomIn}>
          <Text>{pointCount}</Text>
        </MapMarker>
      )}
    />,
  );
  return map;
}

const getMarkers = () => screen.queryAllByTestId(/^\w$/).map((marker) => marker.textContent);
const getClusters = () => screen.queryAllByTestId(/^cluster-/);

test('near markers are joined, and a press on their cluster takes them apart', async () => {
  const map = renderMap();
  expect(getMarkers()).toEqual(['e']);
  expect(getClusters().map((cluster) => cluster.textContent)).toEqual(['2', '2']);

  const ids = getClusters().map(({ dataset }) => Number(dataset.testid?.replace('cluster-', '')));
  for (const id of ids) expect(id).toBeGreaterThanOrEqual(data.length);
  expect(ids.map((id) => map.current?.getLeaves(id).map(({ name }) => name))).toEqual([
    ['a', 'b'],
    ['c', 'd'],
  ]);

  fireEvent.click(getClusters()[0]);
  await waitFor(() => expect(getMarkers()).toEqual(['a', 'b', 'c', 'd', 'e']));
});

test('a camera that moves reports where it has come to rest, once', async () => {
  const onRegionChangeComplete = jest.fn();
  const map = renderMap(onRegionChangeComplete);
  expect(onRegionChangeComplete).not.toHaveBeenCalled();

  const target = { latitude: 59.94, longitude: 30.31, latitudeDelta: 0.03, longitudeDelta: 0.03 };
  act(() => map.current?.animateToRegion(target, 50));
  await waitFor(() => expect(onRegionChangeComplete).toHaveBeenCalledTimes(1));
  const [region] = onRegionChangeComplete.mock.calls[0];
  expect(region.latitude).toBeCloseTo(59.94, 5);
  expect(region.longitudeDelta).toBeCloseTo(0.03, 2);
});
