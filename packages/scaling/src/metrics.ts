import { Dimensions, Platform } from 'react-native';

// Read once: what changes later counts from the next start on.
const { width, height, fontScale } = Dimensions.get('window');
const screen = Dimensions.get('screen');

export const IS_IOS = Platform.OS === 'ios';
/** True in the browser too, which looks and behaves like an Android phone. */
export const IS_ANDROID = !IS_IOS;

// Android may start the application, for a message too, while the phone still lies on its side. A window may also be
// wider than high because it shares an upright screen with another application.
const isOnItsSide = width > height && screen.width > screen.height;
export const SCREEN_WIDTH = isOnItsSide ? height : width;
export const SCREEN_HEIGHT = isOnItsSide ? width : height;
export const FONT_SCALE = fontScale || 1;

export type ScreenWidthMode = 'EXTRA_SMALL' | 'SMALL' | 'MEDIUM' | 'LARGE';

export const SCREEN_WIDTH_MODE: ScreenWidthMode =
  SCREEN_WIDTH <= 320
    ? 'EXTRA_SMALL'
    : SCREEN_WIDTH <= 375
      ? 'SMALL'
      : SCREEN_WIDTH <= 414
        ? 'MEDIUM'
        : 'LARGE';

/** The width to ask of the image host; `null` leaves the size to the host. */
export const IMAGE_WIDTH_MODEL = { EXTRA_SMALL: 320, SMALL: 375, MEDIUM: 414, LARGE: null }[
  SCREEN_WIDTH_MODE
];

/** A phone as small as the first iPhones; tablets and TVs never are. */
export function isIphone5(): boolean {
  if (Platform.OS !== 'ios' || Platform.isPad || Platform.isTV) return false;
  return SCREEN_HEIGHT <= 568 || SCREEN_WIDTH <= 320;
}
