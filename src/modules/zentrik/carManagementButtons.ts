import { scaleHorizontal } from '@packages/scaling';

/** Opacity of a button that waits for the car. */
export const INACTIVE_CAR_MANAGEMENT_BUTTON_OPACITY = 0.3;
export const CAR_MANAGEMENT_SMALL_BUTTON_SIZE = scaleHorizontal(58);
