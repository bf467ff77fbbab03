import { createContext } from 'react';

import type { MapPlane } from './createMapPlane';

/** What a map's markers and lines hold on to. It stays the same, so that a new sheet draws none of them anew. */
export const MapPlaneContext = createContext<MapPlane | null>(null);
