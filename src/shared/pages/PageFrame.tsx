import { HeaderHeightContext } from '@react-navigation/elements';
import { useContext } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { KeyboardView } from '@/shared/fields/KeyboardView';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { Bottom } from './Bottom';

export type PageFrameProps = {
  /** What stays under the header while the rest scrolls. */
  top?: ReactNode;
  /** What stays at the bottom: a `Total`, the one blue button, the way out. */
  bottom?: ReactNode;
  /** White letters on the brand's blue, for a great moment. */
  isOnBlue?: boolean;
};

type Props = PageFrameProps & { isAbove: boolean; isBelow: boolean; children: ReactNode };

/** Holds what scrolls between what stays, clear of the phone's edges and of its keyboard. */
export function PageFrame({ top, bottom, isOnBlue, isAbove, isBelow, children }: Props) {
  const insets = useSafeAreaInsets();
  const headerHeight = useContext(HeaderHeightContext) ?? 0;
  return (
    <KeyboardView
      behavior="padding"
      // The band below keeps clear of the phone's lower edge, which the keyboard covers.
      keyboardVerticalOffset={-insets.bottom}
      style={[styles.page, isOnBlue && styles.blue, { paddingTop: headerHeight ? 0 : insets.top }]}
    >
      {top && <View style={styles.top}>{top}</View>}
      <View style={styles.fill}>
        {children}
        {isAbove && <View style={styles.line} />}
      </View>
      {bottom && (
        <Bottom hasLine={isBelow} style={isOnBlue && styles.blue}>
          {bottom}
        </Bottom>
      )}
    </KeyboardView>
  );
}

/** The sides of a page. What reaches from edge to edge takes it back: `marginHorizontal: -PAGE_PADDING`. */
export const PAGE_PADDING = scaleHorizontal(16);

/** What scrolls keeps clear of the phone's lower edge itself where no band does it. */
export function useContentStyle(hasBottom: boolean): ViewStyle {
  const insets = useSafeAreaInsets();
  return {
    flexGrow: 1,
    gap: scaleVertical(24),
    paddingHorizontal: PAGE_PADDING,
    paddingTop: scaleVertical(16),
    paddingBottom: hasBottom ? scaleVertical(16) : scaleVertical(32) + insets.bottom,
  };
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: APP_COLORS.WHITE },
  blue: { backgroundColor: APP_COLORS.VELMORA_BLUE },
  fill: { flex: 1 },
  top: {
    gap: scaleVertical(12),
    paddingHorizontal: PAGE_PADDING,
    paddingTop: scaleVertical(16),
    paddingBottom: scaleVertical(12),
  },
  line: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    height: 1,
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
