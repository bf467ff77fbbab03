import type { Car } from './createCar.ts';
import type { Definitions, Stop } from '../drawing/createDefinitions.ts';
import type { Paint } from './createPaint.ts';
import { getBodyStops } from './getBodyStops.ts';
import { fill, line } from '../drawing/marks.ts';
import {
  circle,
  join,
  parsePath,
  pathData,
  polygon,
  smooth,
  mapPath,
  type Curve,
  type Point,
} from '../drawing/path.ts';

/** Where the side of a car lies in the picture. */
export type Surface = {
  place: (curves: Curve[]) => Curve[];
  /** The straight part of `place`, for gradients. */
  matrix: string;
  isFlat: boolean;
};

export const CLADDING = '#262B30';
const CLADDING_EDGE = '#4A5157';
const LAYERS = 12;

type Glow = { width: number; color: string; strength: number };

/** The painted side with all that is in it; wheels and mirrors stand before it. */
export function drawSide(car: Car, paint: Paint, definitions: Definitions, surface: Surface) {
  const { axleDistance, radius, sill, nose, tail, roof, windowFoot, headlamp, tailLamp, pillars } = car;
  const { up, down, night } = paint;

  const data = (...curves: Curve[]) => pathData(surface.place(curves));
  const at = (x: number, y: number, text: string) =>
    data(...mapPath(parsePath(text), (point) => [x + point[0], y + point[1]]));
  const clipped = (curves: Curve[], content: string) =>
    `<g clip-path="${definitions.clip(surface.place(curves))}">${content}</g>`;
  const upwards = (from: number, to: number, stops: Stop[]) =>
    definitions.linear([0, from], [0, to], stops, surface.matrix);
  const forwards = (stops: Stop[], from = tail, to = nose) =>
    definitions.linear([from, 0], [to, 0], stops, surface.matrix);

  const body = upwards(roof, sill, getBodyStops(car, paint));

  /** Light and shade along a curve that starts at the front: strongest at it, fading out to both sides and its ends. */
  function drawEdge(points: Point[], rearFade: number, glows: Record<'above' | 'below', Glow>) {
    const curve = smooth(points);
    const [front, back] = [points[0][0], points.at(-1)![0]];
    const stroke = definitions.path(surface.place([curve]));
    return Object.entries(glows)
      .map(([side, { width, color, strength }]) => {
        const opacity = strength / LAYERS;
        const fading = forwards(
          [
            [0, color, rearFade ? 0 : opacity],
            [rearFade, color, opacity],
            [0.8, color, opacity],
            [1, color, 0],
          ],
          back,
          front,
        );
        const far = side === 'above' ? roof + 10 : 0;
        const half = join([curve, { points: [[back, far]] }, { points: [[front, far]] }]);
        const layers = Array.from({ length: LAYERS }, (_, index) =>
          stroke(`stroke-width="${+(2 * width * ((index + 1) / LAYERS) ** 1.4).toFixed(1)}"`),
        );
        return clipped([half], `<g fill="none" stroke="${fading}">${layers.join('')}</g>`);
      })
      .join('');
  }

  const shoulder = drawEdge(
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
    {
      above: { width: 11, color: up(0.85), strength: 1.7 },
      below: { width: 26, color: down(0.62), strength: paint.isLight ? 0.5 : 0.66 },
    },
  );
  const crease = drawEdge(
    [
      [axleDistance - 10, sill + 18],
      [axleDistance - 60, sill + 22],
      [0.55 * axleDistance, sill + 21.5],
      [0.27 * axleDistance, sill + 23],
      [20, sill + 32],
    ],
    0.1,
    {
      above: { width: 16, color: down(0.6), strength: 0.34 },
      below: { width: 13, color: up(0.7), strength: 0.8 },
    },
  );

  const ends = forwards(
    surface.isFlat
      ? [night(0, 0.5), night(0.04, 0.26), night(0.18, 0), night(0.8, 0), night(0.93, 0.1), night(1, 0.42)]
      : [night(0, 0.5), night(0.04, 0.26), night(0.18, 0)],
  );

  const rings = (width: number, reach: number, color: string, opacity?: number) =>
    [0, axleDistance]
      .map((x) => line(data(circle([x, radius], radius + reach)), width, color, opacity))
      .join('');
  const sillTop: Point[] = [
    [radius, sill + 9],
    [axleDistance - radius, sill + 9],
  ];
  const rim = car.hasCladding
    ? rings(6, 5.4, CLADDING) +
      fill(data(polygon([...sillTop, [axleDistance - radius, sill - 1], [radius, sill - 1]])), CLADDING) +
      rings(0.6, 8.4, CLADDING_EDGE) +
      line(data(polygon(sillTop, false)), 0.6, CLADDING_EDGE)
    : rings(0.8, 3.5, up(0.7), 0.6);

  const bumperColor = car.hasCladding ? CLADDING : '#14181B';
  const bumperFoot = sill + (car.hasCladding ? 9 : 0);
  const ownParts = [
    fill(at(nose, bumperFoot, 'M-46 -20H5V11C-8 9 -20 8 -34 4Z'), bumperColor),
    fill(at(tail, bumperFoot, 'M-5 -20H70V7C26 9 12 13 -5 15Z'), bumperColor),
    fill(at(tail, sill + 32, 'M-4 0H9V2H-4Z'), '#B3202C'),
    surface.isFlat
      ? fill(at(nose, headlamp, 'M5 -7L-4 -8.5C-2.5 -15 -2.5 -21 -4 -27L5 -29Z'), '#101417')
      : '',
    fill(at(nose, headlamp, 'M6 0C-8 2.5 -28 8.5 -52 18.5C-42 19.5 -30 19 -10 16L6 13Z'), '#151D23'),
    line(at(nose, headlamp, 'M-3 3C-13 5 -29 10 -47 17.5'), 1.5, '#F4FBFF'),
    fill(data(circle([nose - 14, headlamp + 10], 2.5)), '#DDEAF1', 0.7),
    fill(data(circle([nose - 22, headlamp + 12.5], 1.9)), '#DDEAF1', 0.7),
    fill(at(tail, tailLamp, 'M-4 5.5C10 6.5 26 6 42 5C28 0 14 -4.5 -4 -6Z'), '#C21B27'),
    line(at(tail, tailLamp, 'M5 3C14 4 24 4 34 4'), 1.3, '#FF8A80'),
    line(data(car.pieces.rearWindow), 10, '#1C2731'),
  ].join('');

  const everywhere = 'M-400-300H500V100H-400z';
  return [
    fill(data(car.shell), body),
    clipped([car.shell], shoulder + crease + fill(everywhere, ends) + rim + ownParts),
    surface.isFlat ? drawFlatEdges() : '',
    drawWindows(),
    drawDoors(),
    car.name === 'suv' ? drawRail() : '',
  ].join('');

  function drawFlatEdges() {
    const { windscreen } = car.pieces;
    const foot = windscreen.points.at(-1)!;
    const moved = windscreen.points.map(([x, y]): Point => [x - 9.5, y - 1.5]).reverse();
    return [
      line(data({ ...car.shell, isClosed: true }), 0.7, down(0.55), 0.5),
      fill(data(join([windscreen, { points: moved }])), '#3A4A56'),
      line(
        data({
          points: [
            [foot[0] + 5, foot[1] - 2.5],
            [foot[0] + 32, foot[1] - 4.5],
            [nose - 66, headlamp + 25],
            [nose - 44, headlamp + 19],
          ],
        }),
        0.7,
        down(0.7),
        0.6,
      ),
    ].join('');
  }

  function drawWindows() {
    const glass = upwards(roof - 8, windowFoot, [
      [0, '#10171E'],
      [0.5, '#1D2933'],
      [1, '#485A66'],
    ]);
    const [top] = car.pieces.windscreen.points;
    const seats = [pillars[0] + 30, radius + 22].map((x) =>
      fill(
        at(
          x,
          windowFoot - 4,
          'M-14 -4C-13 8 -15 15 -11 17C-6 18 -2 15 0 -4ZM-14 19C-15 25 -13 28 -9 28C-5 28 -4 24 -5 19Z',
        ),
        '#0B1116',
        0.5,
      ),
    );
    const reflection = fill(
      at(top[0], windowFoot - 12, 'M-20 0L50 70H18L-52 0ZM-60 0L10 70H2L-68 0Z'),
      '#FFFFFF',
      0.08,
    );
    const posts = pillars.map((x, index) => {
      const lean = [4, 12][index];
      return fill(
        data(
          polygon([
            [x - 0.8, windowFoot - 3],
            [x + 6.2, windowFoot - 3],
            [x + 6.2 - lean, roof],
            [x - 0.8 - lean, roof],
          ]),
        ),
        '#0B0E11',
      );
    });
    return (
      fill(data(...car.windows), glass) +
      clipped(car.windows, seats.join('') + reflection + posts.join('')) +
      line(data(...car.windows), 1.5, '#0B0E11')
    );
  }

  function drawRail() {
    const [back, front] = [tail + 51, car.pieces.windscreen.points[0][0] - 27];
    const rail = smooth([
      [back, roof - 5],
      [back + 15, roof + 1.8],
      [(back + front) / 2, roof + 3.5],
      [front - 30, roof + 2.5],
      [front - 11, roof + 1],
      [front, roof - 3],
    ]);
    return line(data(rail), 2, '#8D959B');
  }

  function drawDoors() {
    const foot = sill + (car.hasCladding ? 10 : 7);
    const rise = windowFoot - 2 - foot;
    const seam = (x: number, text: string) =>
      mapPath(parsePath(text), (point) => [x + point[0], foot + point[1] * rise]);
    const seams = [
      ...seam(axleDistance - 57, 'M0 1C6 .82 9 .54 7 .32C6 .17 1 .05 -6 0'),
      ...seam(pillars[0] + 3.5, 'M6 0C-1 .32 -1 .72 0 1'),
      ...seam(radius, 'M21 0C14 .01 12 .12 11 .22C10 .4 7 .52 0 .65C-6 .77 -8 .9 -7 1.04'),
      polygon(
        [
          [axleDistance - 63, foot],
          [radius + 21, foot],
        ],
        false,
      ),
    ];
    const handles = [pillars[0] + 20, radius + 14].map(
      (x) =>
        `<g stroke-linecap="round">${line(at(x, windowFoot - 15.2, 'M-9 0H9'), 1.6, down(0.5), 0.5)}${line(
          at(x, windowFoot - 14, 'M-9 0H9'),
          2.4,
          up(0.42),
        )}</g>`,
    );
    return (
      line(data(...mapPath(seams, ([x, y]) => [x + 0.7, y])), 0.6, up(0.6), 0.45) +
      line(data(...seams), 0.8, down(0.75), 0.85) +
      handles.join('')
    );
  }
}
