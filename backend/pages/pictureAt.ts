import { drawCar } from '../pictures/drawCar.ts';
import { models } from '../world/models.ts';
import { carPicture } from '../world/picturePaths.ts';
import type { World } from '../world/World.ts';

const svg = (viewBox: string, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`;

const photographedCar = drawCar({ ...models[0].shape, paint: models[0].paints[0].hex, view: 'side' });

const speedCameraPhoto = svg(
  '0 0 540 360',
  `<rect width="540" height="360" fill="#8d98a3"/><path d="M0 190H540V360H0Z" fill="#59616a"/>
  <path d="M0 342H540" stroke="#f3f5f6" stroke-width="6" stroke-dasharray="60 40"/>
  ${photographedCar.replace('<svg', '<svg y="130"')}`,
);

/** A door from close by, with the mark that was found on it. */
const damagePhoto = (mark: string) =>
  svg(
    '190 52 112 76',
    `${photographedCar}<g fill="none" stroke="#e6edf3" stroke-linecap="round">${mark}</g>`,
  );

const scratch =
  '<path d="M222 98C236 92 252 90 270 93" stroke-width=".9"/><path d="M228 101C240 96 252 95 262 96" stroke-width=".4"/>';
const chip = '<path d="M246 92l2.6-1.4 2 1.6-1 2.4-3 .4z" fill="#e6edf3" stroke-width=".5"/>';

/** A car with room below it for the line that is laid over the picture. */
const poster = (car: string) =>
  svg(
    '0 0 320 220',
    `<rect width="320" height="220" fill="#eef0f4"/>
    ${car.replace(/width="\d+" height="\d+"/, 'y="8" width="320" height="150"')}`,
  );

/** Every picture that answers name, by its path. */
const drawings = new Map<string, () => string>([
  ['/photos/speed-camera.png', () => speedCameraPhoto],
  ['/damages/scratch.png', () => damagePhoto(scratch)],
  ['/damages/chip.png', () => damagePhoto(chip)],
  ...models.flatMap((model) =>
    model.paints.flatMap((paint) =>
      (['threeQuarter', 'side', 'above'] as const).flatMap((view): [string, () => string][] => {
        const path = carPicture(model, paint, view);
        const draw = () => drawCar({ ...model.shape, paint: paint.hex, view });
        return [
          [path, draw],
          [`/posters${path}`, () => poster(draw())],
        ];
      }),
    ),
  ),
]);

const plain = (hex: string) => svg('0 0 320 180', `<rect width="320" height="180" fill="#${hex}"/>`);

/** What lies at a path of the picture hosts: a customer's photo, a drawing, or just a colour. */
export function pictureAt(world: World, path: string) {
  const upload = world.uploads.get(path);
  if (upload) return new Response(upload.bytes, { headers: { 'Content-Type': upload.type } });
  const [, interior = 'eef0f4'] = /^\/interiors\/(\w{6})\.png$/.exec(path) ?? [];
  const drawing = drawings.get(path)?.() ?? plain(interior);
  return new Response(drawing, { headers: { 'Content-Type': 'image/svg+xml' } });
}
