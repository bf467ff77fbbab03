/** Opacity of a pressable element while a finger is on it. */
export const ACTIVE_OPACITY_DEFAULT = 0.75;
export const INACTIVE_OPACITY_DEFAULT = 1;

export const BORDER_RADIUS_BOX_DEFAULT = 6;

/** Milliseconds from hiding one dialog to showing the next one or leaving the screen. */
export const TIMEOUT_SHOW_MODAL_DEFAULT = 550;

export const RGBA_TRANSPARENT = 'rgba(0,0,0,0)';
export const RGBA_WHITE = 'rgba(255,255,255,1)';
