export type Point = readonly [x: number, y: number];

/** Cubic curves in a row: a start, then three points for each. */
export type Curve = { points: Point[]; isClosed?: boolean };

export const mix = ([x1, y1]: Point, [x2, y2]: Point, share: number): Point => [
  x1 + (x2 - x1) * share,
  y1 + (y2 - y1) * share,
];

const straight = (from: Point, to: Point) => [mix(from, to, 1 / 3), mix(from, to, 2 / 3), to];

export const polygon = ([start, ...others]: Point[], isClosed = true): Curve => ({
  points: [start, ...others.flatMap((point, index) => straight(index ? others[index - 1] : start, point))],
  isClosed,
});

/** The control point of the quadratic curve that passes `middle` halfway. */
export const getControl = (from: Point, middle: Point, to: Point): Point => [
  2 * middle[0] - (from[0] + to[0]) / 2,
  2 * middle[1] - (from[1] + to[1]) / 2,
];

/** Reads M, L, H, V, C, Q and Z with absolute numbers. Text without an M goes on from `start`. */
export function parsePath(text: string, start: Point = [0, 0]): Curve[] {
  const curves: Curve[] = [];
  let last = start;
  for (const [, command, list] of text.matchAll(/([MLHVCQZ])([^MLHVCQZ]*)/g)) {
    const numbers = (list.match(/-?[\d.]+/g) ?? []).map(Number);
    if (command === 'M') last = [numbers[0], numbers[1]];
    if (command === 'M' || !curves.length) curves.push({ points: [last] });
    const curve = curves.at(-1)!;
    const add = (...points: Point[]) => {
      curve.points.push(...points);
      last = points.at(-1)!;
    };
    if (command === 'H') add(...straight(last, [numbers[0], last[1]]));
    if (command === 'V') add(...straight(last, [last[0], numbers[0]]));
    if (command === 'Z') curve.isClosed = true;
    const pairs = numbers.flatMap((x, index) => (index % 2 ? [] : [[x, numbers[index + 1]] as const]));
    if (command === 'L') pairs.forEach((point) => add(...straight(last, point)));
    if (command === 'C')
      for (let at = 0; at < pairs.length; at += 3) add(pairs[at], pairs[at + 1], pairs[at + 2]);
    if (command === 'Q')
      for (let at = 0; at < pairs.length; at += 2)
        add(mix(last, pairs[at], 2 / 3), mix(pairs[at + 1], pairs[at], 2 / 3), pairs[at + 1]);
  }
  return curves;
}

/** The curves of a row one by one, four points each. */
export const pieces = ({ points }: Curve) =>
  Array.from({ length: (points.length - 1) / 3 }, (_, index) => points.slice(index * 3, index * 3 + 4));

export function pointAt([a, b, c, d]: Point[], share: number): Point {
  const [ab, bc, cd] = [mix(a, b, share), mix(b, c, share), mix(c, d, share)];
  return mix(mix(ab, bc, share), mix(bc, cd, share), share);
}

function cut([a, b, c, d]: Point[], share: number): [Point[], Point[]] {
  const [ab, bc, cd] = [mix(a, b, share), mix(b, c, share), mix(c, d, share)];
  const [abc, bcd] = [mix(ab, bc, share), mix(bc, cd, share)];
  const middle = mix(abc, bcd, share);
  return [
    [a, ab, abc, middle],
    [middle, bcd, cd, d],
  ];
}

function cutEvenly(piece: Point[], count: number): Point[] {
  if (count <= 1) return piece.slice(1);
  const [first, rest] = cut(piece, 1 / count);
  return [...first.slice(1), ...cutEvenly(rest, count - 1)];
}

/** Cuts what is longer than `length`, so that a map which bends lines can be given the points alone. */
export const cutLong = (curves: Curve[], length: number): Curve[] =>
  curves.map((curve) => ({
    ...curve,
    points: [
      curve.points[0],
      ...pieces(curve).flatMap((piece) =>
        cutEvenly(
          piece,
          Math.ceil(Math.hypot(piece[3][0] - piece[0][0], piece[3][1] - piece[0][1]) / length),
        ),
      ),
    ],
  }));

export const mapPath = (curves: Curve[], map: (point: Point) => Point): Curve[] =>
  curves.map((curve) => ({ ...curve, points: curve.points.map(map) }));

/** A smooth curve through all points. */
export const smooth = (points: Point[]): Curve => ({
  points: points.flatMap((point, index) => {
    if (!index) return [point];
    const [before, from, after] = [
      points[index - 2] ?? points[index - 1],
      points[index - 1],
      points[index + 1] ?? point,
    ];
    return [
      [from[0] + (point[0] - before[0]) / 6, from[1] + (point[1] - before[1]) / 6],
      [point[0] - (after[0] - from[0]) / 6, point[1] - (after[1] - from[1]) / 6],
      point,
    ] as Point[];
  }),
});

/** An arc round a centre, from one angle to another in radians, anticlockwise when it grows. */
export function arc([x, y]: Point, radius: number, from: number, to: number): Curve {
  const count = Math.ceil(Math.abs(to - from) / (Math.PI / 2));
  const step = (to - from) / count;
  const reach = (4 / 3) * Math.tan(step / 4);
  const at = (angle: number, side: number): Point => [
    x + radius * (Math.cos(angle) - side * Math.sin(angle)),
    y + radius * (Math.sin(angle) + side * Math.cos(angle)),
  ];
  return {
    points: Array.from({ length: count }, (_, index) => from + index * step).flatMap((angle, index) => [
      ...(index ? [] : [at(angle, 0)]),
      at(angle, reach),
      at(angle + step, -reach),
      at(angle + step, 0),
    ]),
  };
}

export const circle = (middle: Point, radius: number): Curve => ({
  ...arc(middle, radius, 0, 2 * Math.PI),
  isClosed: true,
});

/** One curve out of several, with straight lines over the gaps. */
export const join = (curves: Curve[], isClosed = true): Curve => ({
  points: curves.reduce<Point[]>((joined, { points }) => {
    const end = joined.at(-1);
    if (!end) return points;
    const isGap = Math.hypot(...difference(end, points[0])) > 0.01;
    return [...joined, ...(isGap ? straight(end, points[0]) : []), ...points.slice(1)];
  }, []),
  isClosed,
});

/** Writes curves to a tenth and each relative to its start, the shortest form that every renderer reads. */
export const pathData = (curves: Curve[]) =>
  curves
    .map((curve) => {
      const tenths = ([x, y]: Point): Point => [Math.round(x * 10), Math.round(y * 10)];
      const text = (from: Point, points: Point[]) =>
        points
          .flatMap(([x, y]) => [x - from[0], y - from[1]])
          .map((value) => String(value / 10).replace(/^(-?)0\./, '$1.'))
          .join(' ')
          .replaceAll(' -', '-');
      return [
        `M${text([0, 0], [tenths(curve.points[0])])}`,
        ...pieces(curve).map((piece) => {
          const [from, ...points] = piece.map(tenths);
          return isStraight(piece) ? `l${text(from, [points[2]])}` : `c${text(from, points)}`;
        }),
        curve.isClosed ? 'z' : '',
      ].join('');
    })
    .join('');

const isStraight = ([from, a, b, to]: Point[]) =>
  Math.hypot(...difference(a, mix(from, to, 1 / 3))) + Math.hypot(...difference(b, mix(from, to, 2 / 3))) <
  0.1;

const difference = ([x1, y1]: Point, [x2, y2]: Point): Point => [x1 - x2, y1 - y2];

/** Points close enough to one another to stand for the curve. */
export const sample = (curve: Curve, count = 8) => [
  curve.points[0],
  ...pieces(curve).flatMap((piece) =>
    Array.from({ length: count }, (_, index) => pointAt(piece, (index + 1) / count)),
  ),
];
