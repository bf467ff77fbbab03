import type { ColorValue } from 'react-native';

import { APP_COLORS } from '@/base/look/newerPalettes';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';

/** The small spinner inside a button. */
export function ButtonLoader({ color = APP_COLORS.WHITE }: { color?: ColorValue }) {
  return <AppActivityIndicator size="small" color={color} />;
}
