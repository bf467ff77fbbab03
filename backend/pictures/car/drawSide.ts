/*
 * Assembles the painted side of the car, shared by the flat view and the round one. One pen, made
 * from the surface, places the shapes for all the helpers, so they can work in car coordinates.
 * Body paint comes first, then light, shade, arches and fittings clipped to the shell, and last
 * the windows and doors on top. `isFlat` adds what the round view draws on faces of its own.
 */
import type { Definitions } from '../drawing/createDefinitions.ts';
import { fill, line } from '../drawing/marks.ts';
import { circle, join, polygon, smooth, type Point } from '../drawing/path.ts';
import type { Car } from './createCar.ts';
import type { Paint } from './createPaint.ts';
import { createSidePen, type SidePen, type Surface } from './createSidePen.ts';
import { drawDoors } from './drawDoors.ts';
import { drawLight } from './drawLight.ts';
import { drawWindows } from './drawWindows.ts';
import { getBodyStops } from './getBodyStops.ts';

const CLADDING_EDGE = '#4A5157';
/**
 * Goes into the picture without passing through the pen. It is far larger than the body, and the
 * clip to the shell trims it.
 */
const EVERYWHERE = 'M-400-300H500V100H-400z';

/** The side with all that is in it, but without wheels and mirrors, which stand before it. */
export function drawSide(car: Car, paint: Paint, definitions: Definitions, surface: Surface) {
  const { roof, sill, nose, tail, shell } = car;
  const { night } = paint;
  const pen = createSidePen(surface, definitions);
  // Offset 0 is the tail. The darkening towards the nose is added for the flat view alone, because
  // in the round one the front is a separate face with its own shading.
  const ends = pen.blendAlong(tail, nose, [
    night(0, 0.5),
    night(0.04, 0.26),
    night(0.18, 0),
    ...(surface.isFlat ? [night(0.8, 0), night(0.93, 0.1), night(1, 0.42)] : []),
  ]);
  return [
    fill(pen.data(shell), pen.blendDown(roof, sill, getBodyStops(car, paint))),
    pen.clip(
      [shell],
      [
        drawLight(car, paint, pen),
        fill(EVERYWHERE, ends),
        drawArches(car, paint, pen),
        drawFittings(car, pen, surface.isFlat),
      ].join(''),
    ),
    surface.isFlat ? drawEdges(car, paint, pen) : '',
    drawWindows(car, pen),
    drawDoors(car, paint, pen),
    car.name === 'suv' ? drawRail(car, pen) : '',
  ].join('');
}

function drawArches({ axleDistance, radius, sill, cladding }: Car, { up }: Paint, pen: SidePen) {
  // Full circles around both axles, `reach` beyond the tyre; the clip in drawSide cuts away what
  // leaves the shell.
  const rings = (width: number, reach: number, color: string, opacity?: number) =>
    [0, axleDistance]
      .map((x) => line(pen.data(circle([x, radius], radius + reach)), width, color, opacity))
      .join('');
  if (!cladding) return rings(0.8, 3.5, up(0.7), 0.6);

  const top: Point[] = [
    [radius, sill + 9],
    [axleDistance - radius, sill + 9],
  ];
  // A stroke 6 wide at a reach of 5.4 covers 2.4 to 8.4 beyond the tyre, so the thin ring at 8.4
  // sits exactly on its outer rim. The strip between the wheels lies over the rings' lower parts
  // and gets a line along its top.
  return [
    rings(6, 5.4, cladding),
    fill(pen.data(polygon([...top, [axleDistance - radius, sill - 1], [radius, sill - 1]])), cladding),
    rings(0.6, 8.4, CLADDING_EDGE),
    line(pen.data(polygon(top, false)), 0.6, CLADDING_EDGE),
  ].join('');
}

/** Bumpers, lamps and the rear window's edge. */
function drawFittings(car: Car, { at, data }: SidePen, isFlat: boolean) {
  // The default colour serves the bumpers here, whereas drawArches takes missing cladding to mean
  // a car without any. Several shapes reach past the nose or tail, the front bumper by 5, and
  // count on the caller's clip.
  const { sill, nose, tail, headlamp, tailLamp, bumperFoot, cladding = '#14181B', pieces } = car;
  return [
    fill(at(nose, bumperFoot, 'M-46 -20H5V11C-8 9 -20 8 -34 4Z'), cladding),
    fill(at(tail, bumperFoot, 'M-5 -20H70V7C26 9 12 13 -5 15Z'), cladding),
    fill(at(tail, sill + 32, 'M-4 0H9V2H-4Z'), '#B3202C'),
    isFlat ? fill(at(nose, headlamp, 'M5 -7L-4 -8.5C-2.5 -15 -2.5 -21 -4 -27L5 -29Z'), '#101417') : '',
    fill(at(nose, headlamp, 'M6 0C-8 2.5 -28 8.5 -52 18.5C-42 19.5 -30 19 -10 16L6 13Z'), '#151D23'),
    line(at(nose, headlamp, 'M-3 3C-13 5 -29 10 -47 17.5'), 1.5, '#F4FBFF'),
    fill(data(circle([nose - 14, headlamp + 10], 2.5)), '#DDEAF1', 0.7),
    fill(data(circle([nose - 22, headlamp + 12.5], 1.9)), '#DDEAF1', 0.7),
    fill(at(tail, tailLamp, 'M-4 5.5C10 6.5 26 6 42 5C28 0 14 -4.5 -4 -6Z'), '#C21B27'),
    line(at(tail, tailLamp, 'M5 3C14 4 24 4 34 4'), 1.3, '#FF8A80'),
    line(data(pieces.rearWindow), 10, '#1C2731'),
  ].join('');
}

/** What closes the flat view and lies on other faces in the round one: outline, windscreen, bonnet. */
function drawEdges({ nose, headlamp, shell, pieces }: Car, { down }: Paint, { data }: SidePen) {
  // The windscreen runs from the roof down, so its last point is the foot, where the bonnet line
  // starts.
  const [x, y] = pieces.windscreen.points.at(-1)!;
  // The shift equals the one `bulge` in drawSkin reaches at the sides, so change both together.
  // Mapping makes a new array, which lets the reversal below leave the car's own points alone.
  const moved = pieces.windscreen.points.map((point): Point => [point[0] - 9.5, point[1] - 1.5]);
  const bonnet: Point[] = [
    [x + 5, y - 2.5],
    [x + 32, y - 4.5],
    [nose - 66, headlamp + 25],
    [nose - 44, headlamp + 19],
  ];
  return [
    line(data(shell), 0.7, down(0.55), 0.5),
    fill(data(join([pieces.windscreen, { points: moved.reverse() }])), '#3A4A56'),
    line(data({ points: bonnet }), 0.7, down(0.7), 0.6),
  ].join('');
}

function drawRail({ tail, roof, pieces }: Car, pen: SidePen) {
  // The rail ends 27 behind the top of the windscreen. Both its ends dip below the roof height and
  // the middle rises 3.5 above it, so it has to be drawn outside the shell's clip.
  const [back, front] = [tail + 51, pieces.windscreen.points[0][0] - 27];
  const rail = smooth([
    [back, roof - 5],
    [back + 15, roof + 1.8],
    [(back + front) / 2, roof + 3.5],
    [front - 30, roof + 2.5],
    [front - 11, roof + 1],
    [front, roof - 3],
  ]);
  return line(pen.data(rail), 2, '#8D959B');
}
