/*
 * Collects the gradients, clips and reusable paths of one picture while its shapes are being
 * drawn. Each method stores an element and answers with the reference to it, and `write` gives the
 * whole block. Call it last, since it holds only what was defined before.
 */
import { pathData, type Curve, type Point } from './path.ts';

export type Stop = readonly [offset: number, color: string, opacity?: number];

/** What a picture's shapes refer to: gradients and clips, each answered with the value of the attribute. */
export function createDefinitions() {
  const list: string[] = [];

  // The id is the list's length before the push: d0, d1 and so on. `write` must not define
  // anything itself, or both elements would get the same id.
  function define(write: (id: string) => string) {
    const id = `d${list.length}`;
    list.push(write(id));
    return id;
  }
  const add = (write: (id: string) => string) => `url(#${define(write)})`;

  const stopsOf = (stops: Stop[]) =>
    stops
      .map(
        ([offset, color, opacity]) =>
          `<stop offset="${+offset.toFixed(3)}" stop-color="${color}"${
            opacity === undefined ? '' : ` stop-opacity="${+opacity.toFixed(3)}"`
          }/>`,
      )
      .join('');

  return {
    linear(from: Point, to: Point, stops: Stop[], matrix?: string) {
      // The unary plus drops trailing zeros, so 12.04 is written as 12.
      const [x1, y1, x2, y2] = [...from, ...to].map((value) => +value.toFixed(1));
      return add(
        (id) =>
          `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="${x1}" y1="${y1}" x2="${x2}" y2="${y2}"${
            matrix ? ` gradientTransform="${matrix}"` : ''
          }>${stopsOf(stops)}</linearGradient>`,
      );
    },
    // Without a centre or radius it falls back on SVG's defaults and fits the box of the shape it
    // fills.
    radial: (stops: Stop[]) => add((id) => `<radialGradient id="${id}">${stopsOf(stops)}</radialGradient>`),
    clip: (curves: Curve[]) => add((id) => `<clipPath id="${id}"><path d="${pathData(curves)}"/></clipPath>`),
    /** A path that is drawn several times, each time with attributes of its own. */
    path(curves: Curve[]) {
      // Needs the bare id, because `use` takes a #reference and not url().
      const id = define((name) => `<path id="${name}" d="${pathData(curves)}"/>`);
      return (attributes: string) => `<use xlink:href="#${id}" ${attributes}/>`;
    },
    write: () => `<defs>${list.join('')}</defs>`,
  };
}

export type Definitions = ReturnType<typeof createDefinitions>;
