import { use, useEffect, useEffectEvent, useId, useLayoutEffect } from 'react';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';
import Animated, { FadeOut } from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';

import { onBackKey } from '@platform/onBackKey';
import { Portal } from '@platform/Portal';
import { PressGuard } from '@platform/PressGuard';

import { FocusStart } from './FocusStart';
import { LayersContext } from './LayersContext';
import { outOfReach } from './outOfReach';

type LayerProps = {
  /** The customer pressed the back key while nothing lay over this. */
  onBack?: () => void;
  /** The key does nothing else then. */
  keepsBackKey?: boolean;
  /** Milliseconds in which it comes and goes. */
  fadeTime?: number;
  /** One that is closed keeps its content, and leaves the page alone. */
  isOpen?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Lies over the whole application, as dialogs and sheets do. What is under it is out of reach until it goes. */
export function Layer({
  onBack,
  keepsBackKey = true,
  fadeTime = 200,
  isOpen = true,
  style,
  children,
}: LayerProps) {
  const name = useId();
  const [layers, setLayers] = use(LayersContext);
  const isCovered = layers.includes(name) && layers.at(-1) !== name;

  // Before anything else happens: what the customer returns to may want the focus.
  useLayoutEffect(() => {
    if (!isOpen) return;
    setLayers((others) => [...others, name]);
    return () => setLayers((all) => all.filter((other) => other !== name));
  }, [isOpen, name, setLayers]);

  function goBack() {
    onBack?.();
    return keepsBackKey;
  }
  const onKey = useEffectEvent(goBack);
  useEffect(() => {
    if (isOpen) return onBackKey(() => onKey());
    return undefined;
  }, [isOpen]);

  return (
    <Portal>
      <Animated.View
        role="dialog"
        aria-modal
        {...((isCovered || !isOpen) && outOfReach)}
        exiting={fadeTime ? FadeOut.duration(fadeTime) : undefined}
        style={[StyleSheet.absoluteFill, fadeIn, { animationDuration: fadeTime }, style]}
        pointerEvents={isOpen ? 'auto' : 'none'}
        // iPhones have no back key. With VoiceOver a gesture takes its place.
        onAccessibilityEscape={goBack}
        {...keepTouches}
      >
        {isOpen && <FocusStart />}
        {children}
        <PressGuard />
      </Animated.View>
    </Portal>
  );
}

const fadeIn: CSSAnimationProperties = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
};

/** A touch that nothing in the layer wants would go on to whatever the dialog is written in, such as a row. */
const keepTouches = {
  onStartShouldSetResponder: () => true,
  onClick: (event: { stopPropagation: () => void }) => event.stopPropagation(),
};
