/**
 * Colours shared by the PIN components, with their literal values as types.
 */
export const APP_COLORS = {
  VELMORA_BLUE: '#00AAD2',
  WHITE: '#FFFFFF',
  MAIN_TEXT: '#323232',
} as const;
