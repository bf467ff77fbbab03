import type { Definitions } from '../drawing/createDefinitions.ts';
import { parsePath, mapPath, pathData, type Point } from '../drawing/path.ts';

export type Wheel = 1 | 2 | 3;

/** Arms in parts of the rim's radius: the first of them, and how many go round. */
const arms = {
  1: {
    first: ['M.14 .01L.97 .19L.96 .32Q.5 .19 .16 .17Z', 'M.14 -.01L.97 -.19L.96 -.32Q.5 -.19 .16 -.17Z'],
    count: 5,
  },
  2: { first: ['M.12 -.18L.7 -.14L.94 -.3L.98 -.16L.78 0L.98 .16L.94 .3L.7 .14L.12 .18Z'], count: 5 },
  3: { first: ['M.14 -.08Q.6 -.1 .97 .1L.95 .22Q.55 .07 .14 .08Z'], count: 10 },
};

const turn = ([x, y]: Point, angle: number): Point => [
  x * Math.cos(angle) - y * Math.sin(angle),
  x * Math.sin(angle) + y * Math.cos(angle),
];

/** A wheel of a tyre's radius round the middle of its own, y upwards; `matrix` puts it into the picture. */
export function drawWheel(wheel: Wheel, radius: number, definitions: Definitions, matrix: string) {
  const rim = 0.78 * radius;
  const shine = definitions.linear(
    [0, rim],
    [0, -rim],
    [
      [0, '#F6F7F8'],
      [1, '#7B838A'],
    ],
  );
  const disc = (size: number, fill: string) => `<circle r="${+size.toFixed(1)}" fill="${fill}"/>`;
  const { first, count } = arms[wheel];
  const spokes = Array.from(
    { length: count },
    (_, index) => (index / count) * 2 * Math.PI + Math.PI / 2,
  ).flatMap((angle) =>
    first.flatMap((text) => mapPath(parsePath(text), ([x, y]) => turn([x * rim, y * rim], angle))),
  );
  return `<g transform="${matrix}">${[
    `<circle r="${radius - 0.4}" fill="#15181B" stroke="#3A4147" stroke-width=".5"/>`,
    disc(rim, shine),
    disc(rim - 1.5, '#0B0E11'),
    disc(0.64 * rim, '#565E65'),
    disc(0.36 * rim, '#111518'),
    `<path d="${pathData(spokes)}" fill="#F3F5F6" stroke="#B4BBC1" stroke-width=".3"/>`,
    disc(0.21 * rim, '#DCE0E3'),
    disc(0.13 * rim, '#3A4147'),
  ].join('')}</g>`;
}
