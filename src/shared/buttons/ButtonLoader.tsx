/*
 * Shows the app's activity indicator in its small size; a colour that is left out or undefined
 * becomes white.
 */
import type { ColorValue } from 'react-native';

import { NEWER_COLORS } from '@/base/look/newerPalettes';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';

/** The small spinner inside a button. */
export function ButtonLoader({ color = NEWER_COLORS.WHITE }: { color?: ColorValue }) {
  return <AppActivityIndicator size="small" color={color} />;
}
