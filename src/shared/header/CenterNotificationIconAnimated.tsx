/*
 * Reads the unread count from the store, passes it to the plain icon and wraps that in an endless
 * pulse.
 */
import Animated from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';

import { useAppSelector } from '@/store/useAppSelector';

import { CenterNotificationIcon } from './CenterNotificationIcon';
import type { CenterNotificationIconProps } from './CenterNotificationIcon';

/** The way to the notification centre. It pulses while something there is unread. */
export function CenterNotificationIconAnimated(props: Omit<CenterNotificationIconProps, 'unread'>) {
  const unread = useAppSelector(({ profile }) => profile.userMessages.unread);
  // At zero the style is `false`, so the icon stands still.
  return (
    <Animated.View style={unread > 0 && pulse}>
      <CenterNotificationIcon {...props} unread={unread} />
    </Animated.View>
  );
}

/**
 * It grows for 300 ms and rests for 700, then `alternate` plays the same backwards: one full pulse
 * takes two seconds.
 */
const pulse: CSSAnimationProperties = {
  animationName: {
    from: { opacity: 0.2, transform: [{ scale: 0.85 }] },
    '30%': { opacity: 1, transform: [{ scale: 1 }] },
    to: { opacity: 1, transform: [{ scale: 1 }] },
  },
  animationDuration: 1000,
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
  animationDirection: 'alternate',
};
