import { createContext } from 'react';

import type { MapPlane } from './createMapPlane';
import type { Sheet } from './getSheet';

/** What a map's markers and lines hold on to. */
export const MapPlaneContext = createContext<{ plane: MapPlane; sheet?: Sheet } | null>(null);
