/*
 * Shows the bar with icon, product name and hint, which switches the sheet when pressed, and a
 * strip under it for the phone's bottom inset. The bar is drawn from plain props, while the strip
 * follows the shared index without a new render.
 */
import KeyRound from 'lucide-react-native/icons/key-round';
import { StyleSheet, View } from 'react-native';
import Animated, { Extrapolation, interpolate, useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { CARVESTA_LAB_PRODUCTS } from '@/base/applications';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { APP_NEW_COLORS } from '@/base/look/newerPalettes';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleCircle, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { useToastFloor } from '@platform/toastFloor';

import { KEY_BAR_HEIGHT } from './KEY_BAR_HEIGHT';
import { SNAP_POINT_INDEX_COLLAPSED } from './useZentrikModal';

/**
 * `animatedIndex` changes continuously while the sheet moves. `isOpen` only tells screen readers
 * whether the bar is expanded.
 */
type ZentrikTitleProps = { onPress: () => void; animatedIndex: SharedValue<number>; isOpen: boolean };

/** All that is in sight of the closed sheet. */
export function ZentrikTitle({ onPress, animatedIndex, isOpen }: ZentrikTitleProps) {
  const { bottom } = useSafeAreaInsets();
  // Runs as the layout handler of the outer view. The strip is positioned absolutely and adds
  // nothing to the height reported there.
  const keepToastsAbove = useToastFloor(bottom);
  return (
    <View onLayout={keepToastsAbove}>
      {bottom > 0 && <AnimatedBottomSafeArea animatedIndex={animatedIndex} height={bottom} />}
      <Touchable isGestureHandlerNeeded aria-expanded={isOpen} style={styles.bar} onPress={onPress}>
        <View style={styles.logo}>
          <Icon of={KeyRound} size={22} color={APP_COLORS.WHITE} />
        </View>
        <TextVelmora font="VelmoraSansHeadBold" size={18} lineHeight={24} style={styles.name}>
          {CARVESTA_LAB_PRODUCTS.ZENTRIK.NAME}
        </TextVelmora>
        <TextVelmora
          font="VelmoraSansTextRegular"
          size={12}
          lineHeight={16}
          color={APP_COLORS.BLACK}
          position="right"
          locale="manage_car"
          style={styles.hint}
        />
      </Touchable>
    </View>
  );
}

type AnimatedBottomSafeAreaProps = { animatedIndex: SharedValue<number>; height: number };

/** Fills the phone's lower edge in the bar's colour, and hides behind the bar as soon as the sheet rises. */
function AnimatedBottomSafeArea({ animatedIndex, height }: AnimatedBottomSafeAreaProps) {
  // The range has to ascend. With a collapsed index of 0 and a height of 34, the strip hangs 34
  // below the bar at 0, 17 at 0.025, and lies behind it from 0.05 on. Without the clamp it would
  // go on rising, to -646 at index 1, and show above the bar.
  const offset = useAnimatedStyle(() => {
    const range = [SNAP_POINT_INDEX_COLLAPSED, 0.05];
    const translateY = interpolate(animatedIndex.get(), range, [height, 0], Extrapolation.CLAMP);
    return { transform: [{ translateY }] };
  });
  return <Animated.View pointerEvents="none" style={[styles.safeArea, { height }, offset]} />;
}

/**
 * The bar leaves out 10 units of `KEY_BAR_HEIGHT`, because the sheet's handle above it takes them:
 * 17 high, less a margin of 7.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    height: KEY_BAR_HEIGHT - scaleVertical(10),
    paddingHorizontal: PAGE_PADDING,
    backgroundColor: APP_NEW_COLORS.VELMORA_GRAY,
  },
  logo: {
    ...scaleCircle(41),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: APP_COLORS.BLUE_SKY,
  },
  name: { flex: 1 },
  hint: { maxWidth: '30%' },
  safeArea: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    backgroundColor: APP_NEW_COLORS.VELMORA_GRAY,
  },
});
