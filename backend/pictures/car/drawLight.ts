/*
 * Paints soft light and shade along two lines of the body, the shoulder and the crease above the
 * sill. For each line a smooth curve is stroked many times with growing widths, once for the glow
 * above it and once for the one below. Clipping to one side of the curve keeps the two glows
 * apart, so the edge itself stays sharp.
 */
import { join, smooth, type Point } from '../drawing/path.ts';
import type { Car } from './createCar.ts';
import type { Paint } from './createPaint.ts';
import type { SidePen } from './createSidePen.ts';

/**
 * `width` is the reach to one side of the line. `strength` is split over the layers and may
 * therefore exceed 1: 1.7 over 12 layers gives each an opacity of about 0.14.
 */
type Glow = { width: number; color: string; strength: number };

/** Strokes that lie on one another, each wider than the one before, and fade out like a blur. */
const LAYERS = 12;

/** Light on the shoulder under the windows and on the crease above the sill, shade on their other sides. */
export function drawLight(car: Car, { up, down, isLight }: Paint, pen: SidePen) {
  const { axleDistance, sill, nose, tail, roof, windowFoot, headlamp } = car;

  // Points have to run from front to back, since the first and last give the ends of the gradient
  // and of the clip.
  function drawEdge(points: Point[], rearFade: number, above: Glow, below: Glow) {
    const curve = smooth(points);
    const stroke = pen.stroke(curve);
    const [front, back] = [points[0][0], points.at(-1)![0]];
    return [above, below].map((glow) => {
      const opacity = glow.strength / LAYERS;
      // Offset 0 is the rear end. A `rearFade` of 0.1 fades in over the first tenth, while 0
      // starts at full opacity; the front fifth fades out either way.
      const color = pen.blendAlong(back, front, [
        [0, glow.color, rearFade ? 0 : opacity],
        [rearFade, glow.color, opacity],
        [0.8, glow.color, opacity],
        [1, glow.color, 0],
      ]);
      const layers = Array.from({ length: LAYERS }, (_, index) => {
        // Doubled because the clip removes half of each stroke. For a width of 11 the strokes grow
        // from 0.7 to 22, and the exponent crowds the narrow ones near the line.
        const width = 2 * glow.width * ((index + 1) / LAYERS) ** 1.4;
        return stroke(`stroke-width="${+width.toFixed(1)}"`);
      });
      // Closes the curve far above the roof line or down at the ground, which leaves just the half
      // where this glow belongs.
      const end = glow === above ? roof + 10 : 0;
      const half = join([curve, { points: [[back, end]] }, { points: [[front, end]] }]);
      return pen.clip([half], `<g fill="none" stroke="${color}">${layers.join('')}</g>`);
    });
  }

  return [
    ...drawEdge(
      [
        [nose - 13, headlamp + 14],
        [nose - 44, headlamp + 21.5],
        [axleDistance, windowFoot - 9.5],
        [0.4 * axleDistance, windowFoot - 7],
        [0, windowFoot - 5.5],
        [tail, windowFoot - 9],
        [tail - 25, windowFoot - 11],
      ],
      0,
      { width: 11, color: up(0.85), strength: 1.7 },
      { width: 26, color: down(0.62), strength: isLight ? 0.5 : 0.66 },
    ),
    ...drawEdge(
      [
        [axleDistance - 10, sill + 18],
        [axleDistance - 60, sill + 22],
        [0.55 * axleDistance, sill + 21.5],
        [0.27 * axleDistance, sill + 23],
        [20, sill + 32],
      ],
      0.1,
      { width: 16, color: down(0.6), strength: 0.34 },
      { width: 13, color: up(0.7), strength: 0.8 },
    ),
  ].join('');
}
