import type { ImageProps, ImageSource } from 'expo-image';

import { generateImageUri } from './images';

/** A path on the kit's image host, an address, or a picture that comes with the application. */
export type PictureSource = string | number | (ImageSource & Pick<ImageProps, 'cachePolicy'>) | null;

/** What the image view is to show: a path without "http" lies on the kit's image host. */
export function findPicture(source?: PictureSource): Pick<ImageProps, 'source' | 'cachePolicy'> {
  if (typeof source === 'string') return { source: { uri: findAddress(source) }, cachePolicy: 'disk' };
  if (!source || typeof source === 'number' || isBundled(source)) return { source };
  const { cachePolicy, ...picture } = source;
  return { source: { ...picture, uri: picture.uri && findAddress(picture.uri) }, cachePolicy };
}

const findAddress = (path: string) => (path.includes('http') ? path : generateImageUri(path, 1));

/** A picture of the application is a number on phones. The browser's bundler makes it such a record. */
const isBundled = (source: object) => Object.hasOwn(source, 'toString');
