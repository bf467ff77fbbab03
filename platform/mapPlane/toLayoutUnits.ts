import { PixelRatio, Platform } from 'react-native';

import type { EdgePadding } from '../MapView.types';

const unit = Platform.OS === 'ios' ? 1 : PixelRatio.get();

/** Undoes `generateEdgePadding`: both forms of the map count in layout units by now. */
export const toLayoutUnits = ({ top, right, bottom, left }: EdgePadding): EdgePadding => ({
  top: Math.round(top / unit),
  right: Math.round(right / unit),
  bottom: Math.round(bottom / unit),
  left: Math.round(left / unit),
});
