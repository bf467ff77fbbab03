/*
 * Props that the phone and browser forms of `MapPolyline` share.
 */
import type { Coordinates } from './position.types';

export type MapPolylineProps = { coordinates: Coordinates[]; strokeColor: string; strokeWidth: number };
