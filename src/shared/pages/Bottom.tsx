import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';
import { useToastFloor } from '@platform/toastFloor';

type BottomProps = {
  /** Content lies under it: a line parts them. */
  hasLine?: boolean;
  /** From above: a `Total`, the one blue button, the way out. */
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The white band at the bottom of the window. A `Page` draws it round what it gets as its `bottom`. */
export function Bottom({ hasLine = false, children, style }: BottomProps) {
  const { bottom } = useSafeAreaInsets();
  const keepToastsAbove = useToastFloor();
  return (
    <View
      onLayout={keepToastsAbove}
      style={[styles.band, hasLine && styles.line, { paddingBottom: scaleHorizontal(16) + bottom }, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    gap: scaleHorizontal(12),
    paddingHorizontal: scaleHorizontal(16),
    paddingTop: scaleHorizontal(12) - 1,
    borderTopWidth: 1,
    borderColor: APP_COLORS.TRANSPARENT,
    backgroundColor: APP_COLORS.WHITE,
  },
  line: { borderColor: APP_COLORS.VERY_LIGHT_PINK },
});
