import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@packages/scaling';

/** @public A window as narrow as a phone's. */
export const isMobile = (): boolean => SCREEN_HEIGHT / SCREEN_WIDTH > 1.6;
