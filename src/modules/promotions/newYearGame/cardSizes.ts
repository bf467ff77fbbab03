import { scaleHorizontal, scaleVertical } from '@packages/scaling';

// The usual sizes of the cards. They keep the places free until the real cards have been seen.

export const BANNER_SIZE = { aspectRatio: 1.7 };
export const ACTIVE_CARD_SIZE = { minHeight: scaleHorizontal(359) };
export const WON_CARD_SIZE = { minHeight: scaleHorizontal(298) };
export const LOST_CARD_SIZE = { minHeight: scaleHorizontal(238) };

/** The blocks of the drive screen are 24 apart. The game stands closer to the car that plays. */
export const CLOSE_TO_CAR = { marginTop: -scaleVertical(8) };
