/*
 * Composes the round view by projecting car coordinates through the hull and stacking the parts so
 * that nearer ones cover those behind. Straight shapes on the ground, the side and the wheels use
 * matrices, while curved ones are mapped point by point. The skin must be drawn before the face,
 * which needs its edge, although its pieces enter the picture at different depths.
 */
import { getMatrix } from '../drawing/getMatrix.ts';
import { fill } from '../drawing/marks.ts';
import { circle, cutLong, mapPath, parsePath, pathData, sample, type Curve } from '../drawing/path.ts';
import type { CarView } from './CarView.ts';
import { createHull } from './createHull.ts';
import { createShadow } from './createShadow.ts';
import { drawFace } from './drawFace.ts';
import { drawMirror } from './drawMirror.ts';
import { drawSide } from './drawSide.ts';
import { drawSkin } from './drawSkin.ts';
import { drawUnderside } from './drawUnderside.ts';
import { drawWheel } from './drawWheel.ts';

const FRAME = 460;

export const drawThreeQuarterView = ((car, paint, wheel, definitions) => {
  const { axleDistance, radius, nose, tail, halfWidth, windowFoot } = car;
  const hull = createHull(car);
  const { look, see } = hull;
  const place = (curves: Curve[]) => mapPath(cutLong(curves, 40), (point) => see(point));

  // The outline is taken at five shares of the width, as the outermost points of the picture need
  // not lie on the near side.
  const bounds = sample(car.outline).flatMap((point) =>
    [1, 0.5, 0, -0.5, -1].map((share) => see(point, share)),
  );
  const [left, right] = [Math.min, Math.max].map((pick) => pick(...bounds.map(([x]) => x)));
  // Keeps the usual width unless the car needs more: one that spans 470 gets 478, which leaves
  // about 4 on either side.
  const width = Math.max(FRAME, Math.ceil(right - left + 8));
  const top = Math.floor(Math.min(...bounds.map(([, y]) => y)) - 7);
  const bottom = look([axleDistance, 0, halfWidth])[1];

  const shadow = createShadow(definitions);
  const ground = getMatrix(([x, z]) => look([x, 0, z]), [axleDistance / 2, 0]);
  const middle = (nose + tail) / 2;
  // Wheels sit 3 inside the body, measured at axle height. Positive z is the near side, so the far
  // front wheel below uses a negative one.
  const wheelSide = hull.locate([0, radius])[2] - 3;
  const wheelMatrix = (x: number, z: number) =>
    getMatrix((point) => look([x + point[0], radius + point[1], z]), [0, 0]);
  // Plain dark tyres. Those of the near wheels stand 20 behind the wheel faces and give them
  // depth.
  const disc = (x: number, z: number) =>
    fill(pathData(mapPath([circle([x, radius], radius)], (point) => look([...point, z]))), '#0A0D10');

  // Mirrors stand out from the sides. Of the far one the plain back is seen.
  const door = axleDistance - 54;
  // Enlarges the mirror by 8 per cent about the door point and sets it on the near side. `door`
  // has to match the 54 used in drawMirror, or the scaling would also shift it.
  const nearMirror = drawMirror(car, paint, (curves) =>
    mapPath(curves, ([x, y]) =>
      look([door + 1.08 * (x - door), windowFoot + 1.08 * (y - windowFoot) + 1, halfWidth]),
    ),
  );
  const farMirror = fill(
    pathData(
      mapPath(parsePath('M-11 0V2C-12 9 -9 12 -2 12C5 12 8 8 8 2V0Z'), ([x, y]) =>
        look([door + x, windowFoot + y, -0.93 * halfWidth]),
      ),
    ),
    paint.down(0.12),
  );
  const skin = drawSkin(car, paint, definitions, hull);

  // Besides frame and content this hands out the picture's x of the nose and y of the ground at
  // the front wheel. `satisfies` checks the function against CarView but keeps these two in its
  // own type.
  return {
    frame: { left: Math.round((left + right - width) / 2), top, width, height: Math.ceil(bottom + 9 - top) },
    nose: right,
    ground: look([axleDistance, 0, wheelSide])[1],
    content: [
      shadow(middle, nose - tail + 52, 2 * halfWidth + 68, ground),
      shadow(middle, nose - tail, 2 * halfWidth, ground),
      ...[0, axleDistance].map((x) => {
        // Each wheel gets a small shadow of its own, moved to where it meets the ground.
        const foot = look([x, 0, wheelSide - 10]).map((value) => value.toFixed(1));
        return shadow(0, 2 * radius, 7, `translate(${foot.join(' ')})`);
      }),
      disc(axleDistance, 6 - wheelSide),
      ...[0, axleDistance].map((x) => disc(x, wheelSide - 20)),
      drawUnderside(car, place),
      farMirror,
      skin.roof,
      drawFace(car, paint, definitions, hull, skin.edge),
      skin.bonnet,
      drawSide(car, paint, definitions, {
        place,
        matrix: getMatrix(see, [axleDistance / 2, windowFoot - 21]),
        isFlat: false,
      }),
      skin.windscreen,
      nearMirror,
      ...[0, axleDistance].map((x) => drawWheel(wheel, radius, definitions, wheelMatrix(x, wheelSide))),
    ].join(''),
  };
}) satisfies CarView;
