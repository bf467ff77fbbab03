/*
 * Draws a box that a press ticks or unticks, with both of its colours following one progress
 * value. The state lives in the component: a press flips it, useProgress turns the flip into a run
 * between 0 and 1, and the animated style reads that run.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

import { APP_COLORS } from '../APP_COLORS';
import { KitPressable } from '../KitPressable';
import { scaleHorizontalUIKit } from '../scaling';
import { CheckIcon } from './CheckIcon';
import { useProgress } from './useProgress';

const { UI_WHITE, UI_SECONDARY, UI_PROGRESSIVE_BLUE } = APP_COLORS;

type CheckBoxProps = {
  /** How it begins; from then on it keeps its own state. */
  active?: boolean;
  /** Gets the state before the press. */
  handleOnPress?: (wasActive: boolean) => void;
  /** What a screen reader calls it, as its text stands beside it. */
  accessibilityLabel?: string;
};

export function CheckBox({ active = false, handleOnPress, accessibilityLabel }: CheckBoxProps) {
  // The prop is read on the first render only, so a parent that changes it later does not move the
  // box.
  const [isChecked, setIsChecked] = useState(active);
  // Progress starts at 0 even for a box that begins checked, so such a box turns blue just after
  // it appears.
  const progress = useProgress(isChecked);
  const colours = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [UI_WHITE, UI_PROGRESSIVE_BLUE]),
    borderColor: interpolateColor(progress.get(), [0, 1], [UI_SECONDARY, UI_PROGRESSIVE_BLUE]),
  }));
  return (
    <KitPressable
      accessibilityRole="checkbox"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isChecked}
      hitSlop={12}
      onPress={() => {
        // The setter does not change isChecked within this render, so the handler below still gets
        // the old value: unticking a checked box reports true.
        setIsChecked(!isChecked);
        handleOnPress?.(isChecked);
      }}
    >
      <Animated.View style={[styles.box, colours]}>
        <CheckIcon />
      </Animated.View>
    </KitPressable>
  );
}

const SIZE = scaleHorizontalUIKit(20);

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderWidth: 1,
    borderRadius: 4,
  },
});
