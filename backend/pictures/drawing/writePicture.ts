/*
 * Wraps drawn content in an SVG root, one unit of the plane to one unit of width. Content arrives
 * finished, so definitions made while drawing it are already there to be written.
 */
import type { Definitions } from './createDefinitions.ts';

/** What a picture shows of its plane. */
export type Frame = { left: number; top: number; width: number; height: number };

export const writePicture = (
  { left, top, width, height }: Frame,
  definitions: Definitions,
  content: string,
) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" width="${width}" height="${height}" viewBox="${left} ${top} ${width} ${height}">${definitions.write()}${content}</svg>`;
