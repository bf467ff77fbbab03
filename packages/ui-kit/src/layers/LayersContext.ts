import { createContext } from 'react';
import type { Dispatch, SetStateAction } from 'react';

/** The names of the layers that lie over the page, the uppermost last, and the way to change them. */
export const LayersContext = createContext<[string[], Dispatch<SetStateAction<string[]>>]>([
  [],
  () => undefined,
]);
