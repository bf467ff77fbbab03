import { SCREEN_WIDTH } from '@packages/scaling';

import { HARDCODED_API_CONFIG } from './constants';

export { SCREEN_WIDTH } from '@packages/scaling';

/** The kit draws its own lines between the classes: the application's "MEDIUM" ends at 414. */
export const SCREEN_WIDTH_MODE =
  SCREEN_WIDTH <= 320
    ? 'EXTRA_SMALL'
    : SCREEN_WIDTH <= 375
      ? 'SMALL'
      : SCREEN_WIDTH <= 400
        ? 'MEDIUM'
        : 'LARGE';

export const IMAGE_WIDTH_MODEL = { EXTRA_SMALL: 480, SMALL: 562.5, MEDIUM: 621, LARGE: 1.5 * SCREEN_WIDTH }[
  SCREEN_WIDTH_MODE
];

/** The address of a picture on the kit's image host. `path` begins with "/"; `factor` is 1 for the full size. */
export const generateImageUri = (path: string, factor: number) =>
  `${HARDCODED_API_CONFIG.API_HOST_IMAGES}${path}?size=${Math.trunc(factor * IMAGE_WIDTH_MODEL)}`;
