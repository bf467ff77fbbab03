/*
 * Hands its props unchanged to the `Polyline` of `react-native-maps`.
 */
import { Polyline } from 'react-native-maps';

import type { MapPolylineProps } from './MapPolyline.types';

export function MapPolyline(props: MapPolylineProps) {
  return <Polyline {...props} />;
}
