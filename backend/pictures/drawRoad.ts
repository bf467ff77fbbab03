/*
 * Draws an empty road in front of hills, with a dashed white line near its lower edge. It borrows
 * the hills scenery and changes a copy of it.
 */
import { createDefinitions } from './drawing/createDefinitions.ts';
import { writePicture } from './drawing/writePicture.ts';
import { drawPlace } from './place/drawPlace.ts';
import { sceneries } from './place/sceneries.ts';

const WIDTH = 343;
const HEIGHT = 168;
const ROAD = '#A3B1B0';

/** The road on which a customer's car stands once it is paid for. */
export function drawRoad() {
  const definitions = createDefinitions();
  const { hills } = sceneries;
  // The spread and `slice` make new objects, so the shared scenery keeps its own ground and
  // silhouettes for other pictures.
  const place = {
    ...hills,
    ground: [ROAD, ROAD] as [string, string],
    silhouettes: hills.silhouettes.slice(0, 2),
  };
  const sun = { x: 264, y: 49, radius: 29 };
  return writePicture(
    { left: 0, top: 0, width: WIDTH, height: HEIGHT },
    definitions,
    drawPlace(place, definitions, { width: WIDTH, height: HEIGHT, horizon: 126, sun }) +
      `<path d="M2 159H${WIDTH}" stroke="#FFFFFF" stroke-width="2" stroke-dasharray="18 10"/>`,
  );
}
