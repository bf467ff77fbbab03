import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { GestureDetector, usePanGesture } from 'react-native-gesture-handler';
import Animated, {
  clamp,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';

import { APP_COLORS } from '../APP_COLORS';
import { KitPressable } from '../KitPressable';
import { scaleHorizontalUIKit } from '../scaling';

const { UI_GRAY_1, UI_PROGRESSIVE_BLUE } = APP_COLORS;

/** How far the knob moves. */
const WAY = scaleHorizontalUIKit(16);

/** @public The knob never swings past its end. */
export const ANIMATION_CONFIG = { overshootClamping: true };

type ToggleSwitchProps = {
  /** How it begins; from then on it keeps its own state. */
  value: boolean;
  /** Gets the state before the press or the drag. */
  handleOnPress: (wasOn: boolean) => void;
  /** What a screen reader calls it, as its text stands beside it. */
  accessibilityLabel?: string;
};

/** A switch to press, or to drag by its knob. */
export function ToggleSwitch({ value, handleOnPress, accessibilityLabel }: ToggleSwitchProps) {
  const [isOn, setIsOn] = useState(value);
  const knob = useSharedValue(value ? WAY : 0);
  const isDragged = useRef(false);
  const dragStart = useRef(0);

  function settle(isNowOn: boolean) {
    knob.set(withSpring(isNowOn ? WAY : 0, ANIMATION_CONFIG));
    if (isNowOn === isOn) return;
    setIsOn(isNowOn);
    handleOnPress(isOn);
  }

  const drag = usePanGesture({
    runOnJS: true,
    activeOffsetX: [-3, 3],
    onBegin: ({ absoluteX }) => void (dragStart.current = absoluteX),
    onActivate: () => void (isDragged.current = true),
    onUpdate: ({ absoluteX }) => knob.set(clamp((isOn ? WAY : 0) + absoluteX - dragStart.current, 0, WAY)),
    // A flick carries the knob on for a fifth of a second.
    onDeactivate: ({ velocityX }) => settle(knob.get() + 0.2 * velocityX >= WAY / 2),
  });

  const trackColour = useAnimatedStyle(() => ({
    backgroundColor: interpolateColor(knob.get(), [0, WAY], [UI_GRAY_1, UI_PROGRESSIVE_BLUE]),
  }));
  const knobPlace = useAnimatedStyle(() => ({ transform: [{ translateX: knob.get() }] }));
  return (
    <KitPressable
      accessibilityRole="switch"
      accessibilityLabel={accessibilityLabel}
      aria-checked={isOn}
      hitSlop={12}
      onPressIn={() => (isDragged.current = false)}
      onPress={() => !isDragged.current && settle(!isOn)}
    >
      <Animated.View style={[styles.track, trackColour]}>
        <GestureDetector gesture={drag}>
          <Animated.View style={[styles.knob, knobPlace]} />
        </GestureDetector>
      </Animated.View>
    </KitPressable>
  );
}

const KNOB = scaleHorizontalUIKit(16);

const styles = StyleSheet.create({
  track: {
    justifyContent: 'center',
    width: KNOB + WAY + 4,
    height: KNOB + 4,
    borderRadius: KNOB,
    padding: 2,
  },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: APP_COLORS.UI_WHITE },
});
