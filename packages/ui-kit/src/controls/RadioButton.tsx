import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { interpolateColor, useAnimatedStyle } from 'react-native-reanimated';

import { APP_COLORS } from '../APP_COLORS';
import { KitPressable } from '../KitPressable';
import { scaleHorizontalUIKit } from '../scaling';
import { useProgress } from './useProgress';

const { UI_SECONDARY, UI_PROGRESSIVE_BLUE } = APP_COLORS;

type RadioButtonProps = {
  /** How it begins; from then on it keeps its own state. */
  value: boolean;
  /** Gets the state when the button is first shown, and each new one. */
  handleOnPress: (isSelected: boolean) => void;
  /** What a screen reader calls it, as its text stands beside it. */
  accessibilityLabel?: string;
};

/** A press on a selected button unselects it. */
export function RadioButton({ value, handleOnPress, accessibilityLabel }: RadioButtonProps) {
  const [isSelected, setIsSelected] = useState(value);
  const report = useEffectEvent(handleOnPress);
  useEffect(() => report(isSelected), [isSelected]);

  const progress = useProgress(isSelected);
  const ringColour = useAnimatedStyle(() => ({
    borderColor: interpolateColor(progress.get(), [0, 1], [UI_SECONDARY, UI_PROGRESSIVE_BLUE]),
  }));
  const dotColour = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(progress.get(), [0, 1], [UI_SECONDARY, UI_PROGRESSIVE_BLUE]),
  }));
  return (
    <KitPressable
      accessibilityRole="radio"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isSelected}
      hitSlop={12}
      onPress={() => setIsSelected(!isSelected)}
    >
      <Animated.View style={[styles.ring, ringColour]}>
        <Animated.View style={[styles.dot, dotColour]} />
      </Animated.View>
    </KitPressable>
  );
}

const round = (size: number) => ({
  width: scaleHorizontalUIKit(size),
  height: scaleHorizontalUIKit(size),
  borderRadius: scaleHorizontalUIKit(size / 2),
});

const styles = StyleSheet.create({
  ring: { ...round(20), alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  dot: round(12),
});
