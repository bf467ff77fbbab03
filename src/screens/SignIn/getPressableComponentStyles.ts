/**
 * Dims a button to 0.7 while it is pressed, otherwise leaves it opaque.
 */
export const getPressableComponentStyles = (pressed: boolean) => ({ opacity: pressed ? 0.7 : 1 });
