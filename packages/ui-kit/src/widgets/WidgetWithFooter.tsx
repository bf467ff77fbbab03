/*
 * Draws a pressable card with an optional clip, header and footer, and unfolds it by animation.
 * The scales start at 0, so the card is invisible until `useUnfolding` has run its effect and the
 * interactions are over. The separator belongs to the footer and is left out with it. A press goes
 * through `openWidget`, as in the tile without a footer. Scaling changes only the drawing, so the
 * card takes its full place in the layout from the start.
 */
import { useEffect, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { afterInteractions } from '@platform/afterInteractions';

import { APP_COLORS } from '../APP_COLORS';
import { PressableWithScaleEffect } from '../PressableWithScaleEffect';
import { scaleHorizontalUIKit } from '../scaling';
import { openWidget } from './openWidget';
import { WidgetAnimation } from './WidgetAnimation';
import type { WidgetProps } from './WidgetBase';
import { WidgetFooterRouter } from './WidgetFooterRouter';
import { WidgetHeaderRouter } from './WidgetHeaderRouter';

type WidgetWithFooterProps = WidgetProps & {
  /** The card's place in its row: the cards unfold one after another. */
  widgetIndex?: number;
  /** The card stays folded for now. */
  pendingRender?: boolean;
};

/** A card with a header and a footer, which unfolds when it appears. */
export function WidgetWithFooter({
  widget,
  testIdPrefix = '',
  onPress,
  colors = APP_COLORS,
  widgetIndex = 0,
  pendingRender = false,
}: WidgetWithFooterProps) {
  const { id, header, footer, progressAnimation } = widget;
  const styles = useMemo(() => getStyle(colors), [colors]); // widgets stand in lists
  const unfolding = useUnfolding(widgetIndex, pendingRender);
  return (
    <Animated.View style={unfolding}>
      <PressableWithScaleEffect style={styles.card} onPress={() => openWidget(widget, onPress)}>
        <View testID={`${testIdPrefix}WIDGET_WITH_FOOTER:_${id}`} style={styles.content}>
          {progressAnimation && <WidgetAnimation source={progressAnimation} />}
          {header && <WidgetHeaderRouter header={header} testIdPrefix={testIdPrefix} />}
          {footer && (
            <>
              <View style={styles.separator} />
              <WidgetFooterRouter widget={widget} widgetFooter={footer} testIdPrefix={testIdPrefix} />
            </>
          )}
        </View>
      </PressableWithScaleEffect>
    </Animated.View>
  );
}

/** First to the full width, then from the middle line to the full height. */
function useUnfolding(index: number, isPending: boolean) {
  const scaleX = useSharedValue(0);
  const scaleY = useSharedValue(0);
  useEffect(() => {
    // Both scales stay at 0 while the card is pending. When the flag falls, the effect runs again
    // and starts the unfolding; a card that is already open is not folded by a later change of the
    // flag.
    if (isPending) return;
    // What this returns becomes the effect's cleanup, run on unmount and before the effect's next
    // run. The height waits 50 ms, exactly as long as the width takes, so one card needs 50 + 125
    // = 175 ms. The last argument is 0, 250 and 500 for the first three cards.
    return afterInteractions(() => {
      scaleX.set(withTiming(1, { duration: 50, easing: Easing.linear }));
      scaleY.set(withDelay(50, withTiming(1, { duration: 125, easing: Easing.linear })));
    }, index * 250);
  }, [index, isPending, scaleX, scaleY]);
  // Reads the shared values inside the animated style, so the frames need no new render of the
  // card.
  return useAnimatedStyle(() => ({ transform: [{ scaleX: scaleX.get() }, { scaleY: scaleY.get() }] }));
}

/**
 * The content's radius is 15 against the card's 16: the border takes up one unit, and the clip is
 * cut along its inner edge.
 */
const getStyle = ({ UI_WHITE, UI_GRAY_2, UI_GRAY_LIGHT }: typeof APP_COLORS) =>
  StyleSheet.create({
    card: {
      flexGrow: 1,
      width: scaleHorizontalUIKit(170),
      height: scaleHorizontalUIKit(90),
      borderWidth: 1,
      borderRadius: scaleHorizontalUIKit(16),
      borderColor: UI_GRAY_2,
      backgroundColor: UI_WHITE,
    },
    content: { flex: 1, borderRadius: scaleHorizontalUIKit(15), overflow: 'hidden' },
    separator: { alignSelf: 'center', width: '85%', height: 1, backgroundColor: UI_GRAY_LIGHT },
  });
