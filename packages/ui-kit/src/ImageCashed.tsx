import { Image } from 'expo-image';
import type { ImageProps } from 'expo-image';
import { useMemo } from 'react';

import { findPicture } from './findPicture';
import type { PictureSource } from './findPicture';

type ImageCashedProps = Pick<ImageProps, 'testID' | 'style' | 'tintColor' | 'onLayout'> & {
  source?: PictureSource;
  resizeMode?: 'cover' | 'contain' | 'stretch' | 'center';
};

const FITS = { cover: 'cover', contain: 'contain', stretch: 'fill', center: 'scale-down' } as const;

/** A picture that is kept on the phone once it has been loaded. */
export function ImageCashed({ source, resizeMode = 'cover', ...rest }: ImageCashedProps) {
  // A new record for the same picture would load it again.
  const picture = useMemo(() => findPicture(source), [source]);
  return <Image priority="high" {...rest} {...picture} contentFit={FITS[resizeMode]} />;
}
