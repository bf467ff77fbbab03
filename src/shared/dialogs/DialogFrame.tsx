/*
 * Fills its parent with a coloured View and holds the children at mid-height, using the safe-area
 * insets as padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';

/** Dims the window and centres a card in it, clear of the system's bars. */
export function DialogFrame({ style, children }: { style?: StyleProp<ViewStyle>; children: ReactNode }) {
  const { top, bottom } = useSafeAreaInsets();
  // The caller's style comes last, so a `paddingBottom` in it replaces the inset sum instead of
  // adding to it. By default, a bottom inset of 34 gives 50.
  return (
    <View style={[styles.frame, { paddingTop: top + 16, paddingBottom: bottom + 16 }, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: scaleHorizontal(15),
    backgroundColor: APP_COLORS.VELMORA_MAIN_TEXT_LIGHT,
  },
});
