import type { CarPicture } from '../pictures/drawCar.ts';
import type { Model } from './models.ts';
import type { Paint } from './paints.ts';

const slug = (name: string) => name.toLowerCase().replaceAll(' ', '_');

/** Where a model's picture lies under the hosts of pictures. */
export const carPicture = (
  model: Model,
  paint: Paint = model.paints[0],
  view: CarPicture['view'] = 'threeQuarter',
) => `/cars/${slug(model.name)}/${slug(paint.name)}/${view}.png`;

export const interiorPicture = (hex: string) => `/interiors/${hex.slice(1)}.png`;
