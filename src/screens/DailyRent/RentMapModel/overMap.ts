/*
 * Holds the look shared by what floats on the map: a white `surface` with a shadow, and a `box`
 * that adds a fixed height, centring and rounded corners.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { scaleHorizontal } from '@packages/scaling';

const surface = { backgroundColor: APP_COLORS.WHITE, boxShadow: '0 2px 8px rgba(0, 0, 0, 0.18)' };

/** What lies on the map itself. */
export const overMap = StyleSheet.create({
  surface,
  box: {
    ...surface,
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(36),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
  },
});
