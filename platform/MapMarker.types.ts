import type { ReactNode } from 'react';

import type { Coordinates } from './position.types';

export type MapMarkerProps = {
  /** The marker's test id in the browser. */
  identifier?: string;
  coordinate: Coordinates;
  /** Degrees, clockwise. */
  rotation?: number;
  /** The point of the content that stands on the coordinate, in shares of its size. A pin's tip is { x: 0.5, y: 1 }. */
  anchor?: { x: number; y: number };
  zIndex?: number;
  /** Phones show a picture of the content, taken again and again. Turn that off while nothing in it changes. */
  tracksViewChanges?: boolean;
  /** What a screen reader calls it. Needed when the content has no text. */
  accessibilityLabel?: string;
  /** A press on the marker or on its callout. */
  onPress?: () => void;
  /** Gets no touches of its own. */
  children: ReactNode;
};
