/*
 * Draws the pad's heading, which screen readers announce as a header. It is memoized, so typing a
 * digit doesn't redraw it while its two props stay the same.
 */
import { memo } from 'react';
import { StyleSheet, Text } from 'react-native';
import type { StyleProp, TextStyle } from 'react-native';

import { scaleFontSize } from '@packages/scaling';

import { APP_COLORS } from './APP_COLORS';

type TitleProps = { title?: string; titleStyle?: StyleProp<TextStyle> };

export const Title = memo(function Title({ title, titleStyle }: TitleProps) {
  return (
    <Text accessibilityRole="header" style={[styles.title, titleStyle]}>
      {title}
    </Text>
  );
});

/**
 * A `titleStyle` with larger letters should bring its own `lineHeight`, or this one stays in
 * force.
 */
const styles = StyleSheet.create({
  title: {
    fontSize: scaleFontSize(20),
    lineHeight: scaleFontSize(26),
    textAlign: 'center',
    color: APP_COLORS.MAIN_TEXT,
  },
});
