/*
 * Paints a background from back to front: sky, sun, silhouettes, lit windows, ground. Later shapes
 * cover earlier ones, so the order matters. The scenery gives colours and shapes, the composition
 * gives sizes, and gradients are registered in the definitions on the way.
 */
import type { Definitions } from '../drawing/createDefinitions.ts';
import type { Scenery } from './sceneries.ts';

export type PlaceComposition = {
  width: number;
  height: number;
  /** How high the sky is, and the sun in it. */
  horizon: number;
  sun: { x: number; y: number; radius: number };
};

/** Sky, sun, what stands at the horizon, and the ground. */
export function drawPlace(
  scenery: Scenery,
  definitions: Definitions,
  { width, height, horizon, sun }: PlaceComposition,
) {
  const [sky, ground] = [scenery.sky, scenery.ground];
  const stretch = width / 165;
  // A silhouette 126.5 high would reach the top of the picture. The matrix uses this negated,
  // since silhouettes count upwards and SVG counts downwards.
  const rise = horizon / 126.5;

  // Windows stand outside the scaled group and have their places worked out here, so they stay 2
  // by 3 however far the houses are stretched.
  return [
    `<path d="M0 0H${width}V${horizon}H0Z" fill="${definitions.linear(
      [0, 0],
      [0, horizon],
      [
        [0, sky[0]],
        [0.6, sky[1]],
        [1, sky[2]],
      ],
    )}"/>`,
    `<circle cx="${sun.x}" cy="${sun.y}" r="${sun.radius}" fill="${scenery.sun[0]}" fill-opacity="${scenery.sun[1]}"/>`,
    `<g transform="matrix(${stretch} 0 0 ${-rise} 0 ${horizon})">`,
    ...scenery.silhouettes.map(([color, path]) => `<path d="${path}" fill="${color}"/>`),
    '</g>',
    ...(scenery.windows ?? []).map(
      ([x, y]) =>
        `<path d="M${(x * stretch).toFixed(1)} ${(horizon - y * rise).toFixed(1)}h2v3h-2z" fill="#DFC3A6"/>`,
    ),
    `<path d="M0 ${horizon}H${width}V${height}H0Z" fill="${definitions.linear(
      [0, horizon],
      [0, height],
      [
        [0, ground[0]],
        [1, ground[1]],
      ],
    )}"/>`,
  ].join('');
}
