import { View } from 'react-native';
import { Marker } from 'react-native-maps';

import type { MapMarkerProps } from './MapMarker.types';

const CENTRE = { x: 0.5, y: 0.5 };

export const MapMarker = ({ anchor = CENTRE, onPress, children, ...props }: MapMarkerProps) => (
  <Marker anchor={anchor} onPress={onPress} onCalloutPress={onPress} {...props}>
    {/* Without one view of its own, iOS cuts the picture off and shifts it. */}
    <View collapsable={false}>{children}</View>
  </Marker>
);
