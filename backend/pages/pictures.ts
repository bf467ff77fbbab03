import { Hono } from 'hono';

import { drawCar } from '../pictures/drawCar.ts';
import { models } from '../world/models.ts';
import { carPicture } from '../world/picturePaths.ts';
import type { World } from '../world/World.ts';

const send = (svg: string) => new Response(svg, { headers: { 'Content-Type': 'image/svg+xml' } });

const plain = (color: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 320 180"><rect width="320" height="180" fill="${color}"/></svg>`;

/** How every picture of a car that answers name is drawn, by its path. */
const carPictures = new Map(
  models.flatMap((model) =>
    model.paints.flatMap((paint) =>
      (['threeQuarter', 'side', 'above'] as const).map((view) => {
        const draw = () => drawCar({ ...model.shape, paint: paint.hex, view });
        return [carPicture(model, paint, view), draw] as const;
      }),
    ),
  ),
);

/** Pictures under both hosts of the application: cars, interiors and what customers have sent. */
export const pictures = (world: World) =>
  new Hono().get('/*', ({ req }) => {
    const path = req.path.replace(/^\/(customer\/)?public/, '');
    const upload = world.uploads.get(path);
    if (upload) return new Response(upload.bytes, { headers: { 'Content-Type': upload.type } });
    const [, interior = 'eef0f4'] = /^\/interiors\/(\w{6})\.svg$/.exec(path) ?? [];
    return send(carPictures.get(path)?.() ?? plain(`#${interior}`));
  });
