import { scaleHorizontal } from '@packages/scaling';

/** What the closed sheet covers of the page under it, above the phone's own edge. */
export const KEY_BAR_HEIGHT = scaleHorizontal(74);
