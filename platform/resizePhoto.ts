import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import BlobUtil from 'react-native-blob-util';

import type { ResizePhoto } from './resizePhoto.types';

const toUri = (source: string) => (source.includes('://') ? source : `file://${source}`);

export const resizePhoto: ResizePhoto = async (source, maxWidth, maxHeight) => {
  const work = ImageManipulator.manipulate(toUri(source));
  const { width, height } = await work.renderAsync();
  const scale = Math.min(1, maxWidth / width, maxHeight / height);
  const picture = await work.resize({ width: width * scale, height: height * scale }).renderAsync();
  const { uri } = await picture.saveAsync({ compress: 1, format: SaveFormat.JPEG });

  const path = decodeURI(uri.replace('file://', ''));
  const { filename, size } = await BlobUtil.fs.stat(path);
  return { uri, path, name: filename, size };
};
