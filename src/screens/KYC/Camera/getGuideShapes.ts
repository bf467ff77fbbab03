import type { CameraGuide } from './CameraGuide';

type Size = { width: number; height: number };

// In centimetres, as they are held before the camera.
const SPREAD = { width: 12.5, height: 17.6, rx: 0.5 };
const WIDE_SPREAD = { width: 17.6, height: 12.5, rx: 0.5 };
const CARD = { width: 8.6, height: 5.4, rx: 0.35 };
const FACE = { width: 15, height: 20, rx: 7.5 };
const GAP = 1;

const columns = { spread: [SPREAD], wideSpread: [WIDE_SPREAD], card: [CARD], selfie: [FACE, SPREAD] };

/** Where in a picture the things to photograph belong: one below the other, as large as the margin allows. */
export function getGuideShapes(shape: CameraGuide['shape'], picture: Size, margin: number) {
  const column = columns[shape];
  const width = Math.max(...column.map((thing) => thing.width));
  const height = column.reduce((sum, thing) => sum + thing.height + GAP, -GAP);
  const scale = Math.min((picture.width - 2 * margin) / width, (picture.height - 2 * margin) / height);
  if (scale <= 0) return [];

  let y = (picture.height - height * scale) / 2;
  return column.map((thing) => {
    const [thingWidth, thingHeight] = [thing.width * scale, thing.height * scale];
    const place = { x: (picture.width - thingWidth) / 2, y, width: thingWidth, height: thingHeight };
    y += thingHeight + GAP * scale;
    return { ...place, rx: thing.rx * scale };
  });
}
