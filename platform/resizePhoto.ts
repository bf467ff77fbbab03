import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import BlobUtil from 'react-native-blob-util';

import type { ResizePhoto } from './resizePhoto.types';

const toUri = (source: string) => (source.includes('://') ? source : `file://${source}`);

export const resizePhoto: ResizePhoto = async (source, maxWidth, maxHeight) => {
  // Read at this size at once: a whole shot would fill the memory of a cheap phone.
  const picture = await ImageManipulator.manipulate(toUri(source), { maxWidth, maxHeight }).renderAsync();
  const { uri } = await picture.saveAsync({ compress: 1, format: SaveFormat.JPEG });

  const path = decodeURI(uri.replace('file://', ''));
  const { filename, size } = await BlobUtil.fs.stat(path);
  return { uri, path, name: filename, size };
};
