/*
 * Keeps the latest reported position in state and draws it as a marker, so the dot moves with the
 * map like other pins but keeps its size.
 */
import { useEffect, useState } from 'react';

import { MapMarker } from '../MapMarker.web';
import { position } from '../position';
import type { Coordinates } from '../position.types';

/** The customer's own place, as the phone's map draws it. */
export function UserDot() {
  const [coordinate, setCoordinate] = useState<Coordinates>();
  // What `watch` returns becomes the effect's cleanup; the empty list starts one watch per mounted
  // dot.
  useEffect(() => position.watch(setCoordinate), []);

  // Before the first report there is no place to put the dot.
  if (!coordinate) return null;
  return (
    <MapMarker identifier="user-location" coordinate={coordinate}>
      <div style={{ padding: 9, borderRadius: 16, backgroundColor: '#00AAD233' }}>
        <div
          style={{
            width: 10,
            height: 10,
            borderRadius: 7,
            border: '2px solid #fff',
            backgroundColor: '#00AAD2',
          }}
        />
      </div>
    </MapMarker>
  );
}
