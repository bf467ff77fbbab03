import { Image } from 'expo-image';
import type { ImageProps } from 'expo-image';

type CustomFastImageProps = Omit<ImageProps, 'contentFit' | 'resizeMode'> & {
  resizeMode?: ImageProps['contentFit'];
};

/** A picture that is kept on the phone once it has been loaded. */
export const CustomFastImage = ({ resizeMode = 'contain', ...rest }: CustomFastImageProps) => (
  <Image priority="high" {...rest} contentFit={resizeMode} />
);
