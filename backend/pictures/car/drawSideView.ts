/*
 * Composes the flat side view from back to front: shadows, underside, side, mirror and wheels. Car
 * coordinates have heights upwards with the ground at 0, so `place` and the matrices flip y for
 * the picture.
 */
import { mapPath, type Curve } from '../drawing/path.ts';
import type { CarView } from './CarView.ts';
import { createShadow } from './createShadow.ts';
import { drawMirror } from './drawMirror.ts';
import { drawSide } from './drawSide.ts';
import { drawUnderside } from './drawUnderside.ts';
import { drawWheel } from './drawWheel.ts';

const FRAME = 540;

export const drawSideView: CarView = (car, paint, wheel, definitions) => {
  const { radius, axleDistance, tail, nose, roof } = car;
  const middle = (tail + nose) / 2;
  const axles = [0, axleDistance];
  const place = (curves: Curve[]) => mapPath(curves, ([x, y]) => [x, -y]);
  const shadow = createShadow(definitions);

  // The width is fixed and centred on the car. A roof at 100 gives a top of -106 and a height of
  // 115, which leaves 9 below the ground for the shadows.
  return {
    frame: {
      left: middle - FRAME / 2,
      top: -Math.ceil(roof + 6),
      width: FRAME,
      height: Math.ceil(roof + 15),
    },
    content: [
      shadow(middle, nose - tail + 28, 16),
      ...axles.map((x) => shadow(x, 2 * radius, 7)),
      drawUnderside(car, place),
      drawSide(car, paint, definitions, { place, matrix: 'scale(1 -1)', isFlat: true }),
      drawMirror(car, paint, place),
      ...axles.map((x) => drawWheel(wheel, radius, definitions, `matrix(1 0 0 -1 ${x} ${-radius})`)),
    ].join(''),
  };
};
