import { useState } from 'react';
import { StyleSheet } from 'react-native';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';
import { useToastFloor } from '@platform/toastFloor';

import { Button } from './Button';

type AnimatedButtonProps = {
  text: string;
  disabled?: boolean;
  /** Its work is under way: it shows a spinner and ignores presses. */
  pending?: boolean;
  handleButtonClick: () => void;
  /** It slides in when this turns true; drawn with it from the start, it waits for the next time. */
  isShowButton: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** Keeps clear of the phone's lower edge. */
  withInsetBottom?: boolean;
};

/** The next step, at the bottom of the screen once a choice is complete. */
export function AnimatedButton({
  text,
  disabled,
  pending,
  handleButtonClick,
  isShowButton,
  containerStyle,
  buttonStyle,
  textStyle,
  withInsetBottom = true,
}: AnimatedButtonProps) {
  const { bottom } = useSafeAreaInsets();
  const keepToastsAbove = useToastFloor();
  const [hasBeenHidden, setHasBeenHidden] = useState(!isShowButton);
  if (!isShowButton && !hasBeenHidden) setHasBeenHidden(true);

  if (!isShowButton || !hasBeenHidden) return null;
  return (
    <Animated.View
      exiting={FadeOut.duration(200)}
      onLayout={keepToastsAbove}
      style={[
        styles.bar,
        entrance,
        withInsetBottom && { paddingBottom: scaleHorizontal(8) + bottom },
        containerStyle,
      ]}
    >
      <Button
        disabled={disabled}
        pending={pending}
        style={[styles.button, buttonStyle]}
        onPress={handleButtonClick}
      >
        <TextVelmora
          font="VelmoraSansTextBold"
          size={16}
          color={APP_COLORS.WHITE}
          style={[textStyle, pending && styles.covered]}
        >
          {text}
        </TextVelmora>
        {pending && <AppActivityIndicator color={APP_COLORS.WHITE} style={styles.spinner} />}
      </Button>
    </Animated.View>
  );
}

const entrance: CSSAnimationProperties = {
  animationName: [
    { from: { transform: [{ translateY: 210 }] }, to: { transform: [{ translateY: 0 }] } },
    { from: { opacity: 0 }, to: { opacity: 1 } },
  ],
  animationDuration: [500, 1500],
  animationTimingFunction: 'ease-in-out',
};

const styles = StyleSheet.create({
  button: { height: scaleHorizontal(42), backgroundColor: APP_COLORS.VELMORA_BLUE },
  // It keeps the button's name for screen readers.
  covered: { opacity: 0 },
  spinner: { position: 'absolute' },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleHorizontal(8),
    backgroundColor: APP_COLORS.WHITE,
  },
});
