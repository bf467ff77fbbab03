import type { Car } from './createCar.ts';
import { createDefinitions, type Stop } from './createDefinitions.ts';
import type { Paint } from './createPaint.ts';
import { drawMirror } from './drawMirror.ts';
import { drawSide } from './drawSide.ts';
import { drawWheel, type Wheel } from './drawWheel.ts';
import { mapPath, type Curve } from './path.ts';

const FRAME = 540;

export function drawSideView(car: Car, paint: Paint, wheel: Wheel) {
  const { radius, axleDistance, tail, nose, sill } = car;
  const definitions = createDefinitions();
  const height = Math.ceil(car.roof + 18);
  const middle = (tail + nose) / 2;
  const left = FRAME / 2 - middle;
  const ground = height - 12;
  const matrix = `matrix(1 0 0 -1 ${left} ${ground})`;
  const place = (curves: Curve[]) => mapPath(curves, ([x, y]) => [left + x, ground - y]);

  const shadow = definitions.radial([
    [0, '#0A1420', 0.6],
    [0.55, '#0A1420', 0.32],
    [1, '#0A1420', 0],
  ] satisfies Stop[]);
  const ellipse = (x: number, width: number, size: number) =>
    `<ellipse cx="${left + x}" cy="${ground}" rx="${width / 2}" ry="${size / 2}" fill="${shadow}"/>`;
  const axles = [0, axleDistance];
  const rim = definitions.linear(
    [0, 0.78 * radius],
    [0, -0.78 * radius],
    [
      [0, '#F6F7F8'],
      [1, '#7B838A'],
    ],
  );
  const content = [
    ellipse(middle, nose - tail + 28, 16),
    axles.map((x) => ellipse(x, 2 * radius, 7)).join(''),
    `<path d="M${left} ${ground - 60}h${axleDistance}v${64 - sill}h${-axleDistance}z" fill="#0A0D10"/>`,
    axles
      .map((x) => `<circle cx="${left + x}" cy="${ground - radius}" r="${radius + 3.2}" fill="#0A0D10"/>`)
      .join(''),
    drawSide(car, paint, definitions, { place, matrix, isFlat: true }),
    drawMirror(car, paint, place),
    axles
      .map((x) => drawWheel(wheel, radius, rim, `matrix(1 0 0 -1 ${left + x} ${ground - radius})`))
      .join(''),
  ].join('');
  return { width: FRAME, height, content: definitions.write() + content };
}
