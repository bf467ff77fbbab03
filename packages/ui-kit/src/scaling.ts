import { Platform } from 'react-native';

import { scaleFontSize, scaleHorizontal, scaleLineHeight, scaleVertical } from '@packages/scaling';

export const IS_WEB = Platform.OS === 'web';

/** The kit's elements also stand on web pages, where sizes are meant as they are written. */
const onPhones = (scale: (size: number) => number) => (IS_WEB ? (size: number) => size : scale);

export const scaleVerticalUIKit = onPhones(scaleVertical);
export const scaleHorizontalUIKit = onPhones(scaleHorizontal);
export const scaleFontSizeUIKit = onPhones(scaleFontSize);
export const scaleLineHeightUIKit = onPhones(scaleLineHeight);
