/*
 * Reads a picture, draws it smaller on a canvas and writes the JPEG into the cache folder under a
 * random name.
 */
import { files } from './files.web';
import { randomId } from './randomId';
import type { ResizePhoto } from './resizePhoto.types';

export const resizePhoto: ResizePhoto = async (source, maxWidth, maxHeight) => {
  // A colon marks an address that `fetch` can take; a plain path gets one from `files`.
  const answer = await fetch(source.includes(':') ? source : await files.getUri(source));
  const picture = await createImageBitmap(await answer.blob());
  // 4000 × 3000 into 1000 × 1000 gives 0.25, so 1000 × 750. The 1 keeps small pictures from
  // growing.
  const scale = Math.min(1, maxWidth / picture.width, maxHeight / picture.height);

  const canvas = new OffscreenCanvas(picture.width * scale, picture.height * scale);
  canvas.getContext('2d')!.drawImage(picture, 0, 0, canvas.width, canvas.height);
  const photo = await canvas.convertToBlob({ type: 'image/jpeg', quality: 1 });

  const name = `${randomId()}.jpg`;
  const path = `${files.cacheFolder}/${name}`;
  await files.write(path, photo);
  return { uri: await files.getUri(path), path, name, size: photo.size };
};
