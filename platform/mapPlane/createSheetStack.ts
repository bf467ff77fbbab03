import { createValue } from '../createValue';
import type { Camera } from './camera';
import type { Sheet } from './getSheet';

/** The sheet in front, and the loaded one behind it, which stays until it is no longer seen. */
export function createSheetStack() {
  const { get, set, subscribe } = createValue<Sheet[]>([]);
  let isFrontLoaded = false;

  return {
    get,
    subscribe,
    putInFront(sheet: Sheet) {
      const [front, back = front] = get();
      if (sheet === front) return;
      if (sheet.origin === front?.origin) return set([sheet, ...get().slice(1)]); // the same drawing, extended
      set(front ? [sheet, isFrontLoaded ? front : back] : [sheet]);
      isFrontLoaded = false;
    },
    noteLoaded(origin: Camera) {
      if (get()[0]?.origin === origin) isFrontLoaded = true;
    },
    dropBack() {
      if (isFrontLoaded && get().length > 1) set(get().slice(0, 1));
    },
  };
}
