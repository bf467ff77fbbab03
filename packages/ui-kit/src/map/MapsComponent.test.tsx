/*
 * Presses both map buttons and reads the camera's calls: the car's place is known and the user's
 * is not, so exactly one move is expected.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { createRef } from 'react';

import type { MapHandle } from '@platform/MapView.types';

import { MapsComponent } from './MapsComponent';

test('a button leads to the car, and none to a place that is not known', () => {
  const map = createRef<MapHandle>();
  const car = { latitude: 55.8, longitude: 37.5 };
  render(<MapsComponent mapRef={map} initialRegion={car} carCoordinates={car} />);
  // The ref is filled only by rendering, so the spy has to come after it.
  const move = jest.spyOn(map.current!, 'animateCamera');

  fireEvent.click(screen.getByRole('button', { name: 'my_location' }));
  fireEvent.click(screen.getByRole('button', { name: 'where_the_car_is' }));
  expect(move.mock.calls).toEqual([[{ center: car }]]);
});
