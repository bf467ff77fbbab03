import { createSignal } from '../createSignal';
import type { Camera } from './camera';
import type { Sheet } from './getSheet';

/** The sheet in front, and the loaded one behind it, which stays until it is no longer seen. */
export function createSheetStack() {
  let sheets: Sheet[] = [];
  let isFrontLoaded = false;
  const changed = createSignal();

  function set(newSheets: Sheet[]) {
    sheets = newSheets;
    changed.send();
  }

  return {
    get: () => sheets,
    onChange: changed.listen,
    putInFront(sheet: Sheet) {
      const [front, back = front] = sheets;
      if (sheet === front) return;
      if (sheet.origin === front?.origin) return set([sheet, ...sheets.slice(1)]); // the same drawing, extended
      set(front ? [sheet, isFrontLoaded ? front : back] : [sheet]);
      isFrontLoaded = false;
    },
    noteLoaded(origin: Camera) {
      if (sheets[0]?.origin === origin) isFrontLoaded = true;
    },
    dropBack() {
      if (isFrontLoaded && sheets.length > 1) set(sheets.slice(0, 1));
    },
  };
}
