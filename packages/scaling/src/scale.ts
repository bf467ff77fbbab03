import { PixelRatio } from 'react-native';

import { scaleHorizontal, scaleVertical } from './designSize';
import { IS_IOS } from './metrics';

export type ScaleAxis = 'width' | 'height';

/** A whole number of layout units, never above `max`, which is the design size itself when left out. */
export function scale(value: number, axis: ScaleAxis, max?: number): number {
  let scaled = 1;
  if (axis === 'width') scaled = Math.min(scaleHorizontal(value), max || value);
  if (axis === 'height') scaled = Math.min(scaleVertical(value), max || value);

  const size = Math.round(PixelRatio.roundToNearestPixel(scaled));
  return IS_IOS ? size : size - 2;
}
