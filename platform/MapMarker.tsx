import { useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { Marker } from 'react-native-maps';
import type { MapMarker as MarkerInstance } from 'react-native-maps';

import type { MapMarkerProps } from './MapMarker.types';

const CENTRE = { x: 0.5, y: 0.5 };

export function MapMarker({ ref, anchor = CENTRE, onPress, children, ...props }: MapMarkerProps) {
  const marker = useRef<MarkerInstance>(null);
  useImperativeHandle(ref, () => ({ redraw: () => marker.current?.redraw() }), []);

  return (
    <Marker ref={marker} anchor={anchor} onPress={onPress} onCalloutPress={onPress} {...props}>
      {/* Without one view of its own, iOS cuts the picture off and shifts it. */}
      <View collapsable={false}>{children}</View>
    </Marker>
  );
}
