import { arc, join, mapPath, mix, parsePath, sample, type Curve, type Point } from '../drawing/path.ts';
import { bodies, type BodyName } from './bodies.ts';

export type Measures = { body: BodyName; length: number; axleDistance: number; height: number };

/** A body stretched to a model's own measures: along x between tail, axles and nose, along y above the windows' foot. */
export function createCar({ body: name, length, axleDistance, height }: Measures) {
  const body = bodies[name];
  const { tyre, sill, windowFoot } = body;
  const radius = tyre / 2;
  const overhang = (length - axleDistance) / (body.nose - body.tail - body.axleDistance);
  const stretch = ([x, y]: Point): Point => [
    x < 0
      ? x * overhang
      : x < body.axleDistance
        ? (x / body.axleDistance) * axleDistance
        : axleDistance + (x - body.axleDistance) * overhang,
    y < windowFoot ? y : windowFoot + ((y - windowFoot) / (body.roof - windowFoot)) * (height - windowFoot),
  ];

  const [nose] = stretch([body.nose, 0]);

  let end: Point | undefined;
  const [tail, rearWindow, roof, windscreen, front] = body.outline.split(/[()[\]]/).map((text) => {
    const [curve] = parsePath(text, end);
    end = curve.points.at(-1);
    return mapPath([curve], stretch)[0];
  });
  const outline = join([tail, rearWindow, roof, windscreen, front], false);

  const hasCladding = name === 'crossover' || name === 'suv';
  const archRadius = radius + 2.8;
  const archFoot = Math.asin((sill - radius) / archRadius);
  const arch = (x: number) => arc([x, radius], archRadius, archFoot, Math.PI - archFoot);

  return {
    ...body,
    name,
    axleDistance,
    radius,
    nose,
    tail: stretch([body.tail, 0])[0],
    roof: height,
    /** Feet of the two pillars between the side windows. */
    pillars: [0.425 * axleDistance, radius - 8],
    /** Its colour, on bodies that have dark plastic round the wheels and along the sill. */
    cladding: hasCladding ? '#262B30' : undefined,
    bumperFoot: sill + (hasCladding ? 9 : 0),
    windows: mapPath(parsePath(body.windows), stretch),
    pieces: { tail, rearWindow, roof, windscreen, front },
    /** Where the bonnet bends down into the face. */
    bonnetEdge: pointAtX(front, nose - 9),
    outline,
    /** The outline closed along the sill, less the wheel arches. */
    shell: join([outline, arch(axleDistance), arch(0)]),
  };
}

function pointAtX(curve: Curve, x: number): Point {
  const points = sample(curve, 20);
  const next = points.findIndex((point) => point[0] >= x);
  const [from, to] = [points[next - 1], points[next]];
  return mix(from, to, (x - from[0]) / (to[0] - from[0]));
}

export type Car = ReturnType<typeof createCar>;
