import type { MapPoint } from './MapView.types';

export type MapPolylineProps = { coordinates: MapPoint[]; strokeColor: string; strokeWidth: number };
