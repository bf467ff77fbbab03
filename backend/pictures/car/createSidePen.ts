import type { Definitions, Stop } from '../drawing/createDefinitions.ts';
import { mapPath, parsePath, pathData, type Curve } from '../drawing/path.ts';

/** Where the side of a car lies in the picture. */
export type Surface = {
  place: (curves: Curve[]) => Curve[];
  /** The straight part of `place`, for gradients. */
  matrix: string;
  isFlat: boolean;
};

/** Turns what is drawn in centimetres on a car's side into what the picture needs. */
export const createSidePen = ({ place, matrix }: Surface, definitions: Definitions) => ({
  data: (...curves: Curve[]) => pathData(place(curves)),
  /** A path that counts from a place on the side. */
  at: (x: number, y: number, text: string) =>
    pathData(place(mapPath(parsePath(text), (point) => [x + point[0], y + point[1]]))),
  clip: (curves: Curve[], content: string) =>
    `<g clip-path="${definitions.clip(place(curves))}">${content}</g>`,
  /** A line to be drawn several times. */
  stroke: (curve: Curve) => definitions.path(place([curve])),
  blendDown: (from: number, to: number, stops: Stop[]) =>
    definitions.linear([0, from], [0, to], stops, matrix),
  blendAlong: (from: number, to: number, stops: Stop[]) =>
    definitions.linear([from, 0], [to, 0], stops, matrix),
});

export type SidePen = ReturnType<typeof createSidePen>;
