import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { PressableView } from '@/shared/buttons/PressableView';
import type { PressableViewProps } from '@/shared/buttons/PressableView';
import { scaleHorizontal } from '@packages/scaling';

/** White, with a soft shadow. With `onPress` all of it is one button: a second one stands beside it, not in it. */
export const Card = ({ style, ...rest }: PressableViewProps) => (
  <PressableView {...rest} style={[styles.card, style]} />
);

const styles = StyleSheet.create({
  card: {
    padding: scaleHorizontal(16),
    borderRadius: scaleHorizontal(12),
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.08)',
  },
});
