/*
 * Places React content on the browser map as two nested elements. The outer one is handed to the
 * map's plane together with its spot, while the inner one carries the anchor, the rotation and the
 * press handling.
 */
import { use, useLayoutEffect, useRef } from 'react';

import type { MapMarkerProps } from './MapMarker.types';
import { toSpot } from './mapPlane/camera';
import { MapPlaneContext } from './mapPlane/MapPlaneContext';

const CENTRE = { x: 0.5, y: 0.5 };

export function MapMarker({
  identifier,
  coordinate: { latitude, longitude },
  rotation = 0,
  anchor = CENTRE,
  zIndex = 0,
  accessibilityLabel,
  onPress,
  children,
}: MapMarkerProps) {
  const plane = use(MapPlaneContext)!;
  const pin = useRef<HTMLDivElement>(null);
  // Depends on the two numbers, not on the coordinate object, so an equal coordinate in a new
  // object doesn't add the pin again. What `addPin` returns becomes the effect's cleanup.
  useLayoutEffect(
    () => plane.addPin(pin.current!, toSpot({ latitude, longitude })),
    [plane, latitude, longitude],
  );

  // An anchor of { x: 0.5, y: 1 } gives translate(-50%, -100%), and the same point is the centre
  // of rotation, so a turned pin keeps its tip in place.
  const [x, y] = [`${anchor.x * 100}%`, `${anchor.y * 100}%`];
  return (
    <div
      ref={pin}
      style={{ position: 'absolute', left: 0, top: 0, zIndex: zIndex + 1, willChange: 'transform' }}
    >
      <div
        data-testid={identifier}
        role={onPress ? 'button' : accessibilityLabel && 'img'}
        aria-label={accessibilityLabel}
        tabIndex={onPress && 0}
        onClick={onPress}
        onKeyDown={({ key }) => key === 'Enter' && onPress?.()}
        style={{
          position: 'absolute',
          width: 'max-content',
          transform: `translate(-${x}, -${y}) rotate(${rotation}deg)`,
          transformOrigin: `${x} ${y}`,
          cursor: onPress && 'pointer',
        }}
      >
        <div style={{ pointerEvents: 'none' }}>{children}</div>
      </div>
    </div>
  );
}
