/*
 * Draws a white tile of fixed size that can be pressed as a whole, with an optional clip and an
 * optional header. The clip comes first among the children, so the header is painted over it. A
 * press goes through `openWidget`, which gets both the widget and the owner's handler. The tile's
 * styles are made from the colours and kept until another colour record arrives.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '../APP_COLORS';
import { PressableWithScaleEffect } from '../PressableWithScaleEffect';
import { scaleHorizontalUIKit } from '../scaling';
import type { IWidget, WidgetLook } from './IWidget';
import { openWidget } from './openWidget';
import type { OnWidgetPress } from './openWidget';
import { WidgetAnimation } from './WidgetAnimation';
import { WidgetHeaderRouter } from './WidgetHeaderRouter';

export type WidgetProps = WidgetLook & { widget: IWidget; testIdPrefix?: string; onPress?: OnWidgetPress };

/** A tile with nothing but a header. */
export function WidgetBase({ widget, testIdPrefix = '', onPress, colors = APP_COLORS }: WidgetProps) {
  const { id, header, progressAnimation } = widget;
  const styles = useMemo(() => getStyle(colors), [colors]); // widgets stand in lists
  const testID = `${testIdPrefix}WIDGET_BASE:${id}`;
  return (
    <PressableWithScaleEffect style={styles.tile} onPress={() => openWidget(widget, onPress)}>
      <View testID={testID} style={styles.content}>
        {progressAnimation && <WidgetAnimation testID={testID} source={progressAnimation} />}
        {header && <WidgetHeaderRouter header={header} testIdPrefix={testIdPrefix} />}
      </View>
    </PressableWithScaleEffect>
  );
}

/**
 * Height goes through the horizontal scale too, so both sides follow one measure. The hidden
 * overflow cuts the clip at the rounded corners.
 */
const getStyle = ({ WHITE }: typeof APP_COLORS) =>
  StyleSheet.create({
    tile: {
      width: scaleHorizontalUIKit(158),
      height: scaleHorizontalUIKit(78),
      borderRadius: scaleHorizontalUIKit(8),
      overflow: 'hidden',
      backgroundColor: WHITE,
    },
    content: { flex: 1 },
  });
