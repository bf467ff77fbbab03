/** Opacity of a pressable element while a finger is on it. */
export const ACTIVE_OPACITY_DEFAULT = 0.75;
/** @public The same without a finger. */
export const INACTIVE_OPACITY_DEFAULT = 1;

export const BORDER_RADIUS_BOX_DEFAULT = 6;

/** @public Milliseconds from hiding one dialog to showing the next one or leaving the screen. */
export const TIMEOUT_SHOW_MODAL_DEFAULT = 550;

/** @public Backgrounds of a status bar. */
export const RGBA_TRANSPARENT = 'rgba(0,0,0,0)',
  RGBA_WHITE = 'rgba(255,255,255,1)';
