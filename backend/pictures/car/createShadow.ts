import type { Definitions } from '../drawing/createDefinitions.ts';

/** Draws soft round shadows; a matrix lays them on the ground. */
export function createShadow(definitions: Definitions) {
  const color = '#0A1420';
  const gradient = definitions.radial([
    [0, color, 0.6],
    [0.55, color, 0.32],
    [1, color, 0],
  ]);
  return (x: number, width: number, depth: number, matrix?: string) =>
    `<ellipse cx="${x}" rx="${width / 2}" ry="${depth / 2}" fill="${gradient}"${
      matrix ? ` transform="${matrix}"` : ''
    }/>`;
}
