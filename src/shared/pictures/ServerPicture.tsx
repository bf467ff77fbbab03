import { useState } from 'react';
import type { StyleProp, ImageStyle } from 'react-native';

import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { CustomFastImage } from '@/shared/CustomFastImage';

type ServerPictureProps = {
  /** Its path under the host of pictures. */
  path: string;
  /** In points. The height follows from the picture. */
  width: number;
  /** Pixels to ask of the host, `IMAGE_WIDTH_MODEL` for instance. Without it, the host decides. */
  size?: number | null;
  style?: StyleProp<ImageStyle>;
};

/** As wide as asked, and as high as its proportions want. Screen readers pass over it. */
export function ServerPicture({ path, width, size, style }: ServerPictureProps) {
  const uri = getSizedImageUrl(path, size);
  const [ratio, setRatio] = useState(ratios.get(uri) ?? USUAL_RATIO);
  return (
    <CustomFastImage
      source={{ uri }}
      style={[{ width, aspectRatio: ratio }, style]}
      onLoad={({ source }) => {
        if (!source.width || !source.height) return;
        ratios.set(uri, source.width / source.height);
        setRatio(source.width / source.height);
      }}
    />
  );
}

/** Of a car seen from the front, until the picture has come. */
const USUAL_RATIO = 2.4;

/** What has been seen once keeps its place from the start. */
const ratios = new Map<string, number>();
