import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import type { CSSAnimationProperties } from 'react-native-reanimated';

import { formatDateWithoutTime } from '@/base/days';
import type { ClockTime } from '@/base/days';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type ChosenPeriodProps = {
  from: ClockTime;
  till: ClockTime;
  /** What parts the two dates. */
  dash?: string;
  /** In the middle and in blue, where no car stands under the dates. */
  isAlone?: boolean;
  /** What the period costs and includes. */
  children?: ReactNode;
};

/** The dates that have been chosen, above their calendar. It unfolds when it first appears. */
export const ChosenPeriod = ({ from, till, dash = ' - ', isAlone = false, children }: ChosenPeriodProps) => (
  <Animated.View style={[styles.block, entrance]}>
    <TextVelmora
      look="pageTitle"
      color={isAlone ? APP_COLORS.VELMORA_BLUE : undefined}
      position={isAlone ? 'center' : undefined}
    >
      {formatDateWithoutTime(from) + dash + formatDateWithoutTime(till)}
    </TextVelmora>
    {children}
  </Animated.View>
);

const entrance: CSSAnimationProperties = {
  animationName: [
    { from: { transform: [{ scaleY: 0 }] }, to: { transform: [{ scaleY: 1 }] } },
    { from: { opacity: 0 }, to: { opacity: 1 } },
  ],
  animationDuration: [500, 1000],
  animationTimingFunction: 'ease-in-out',
};

const styles = StyleSheet.create({ block: { gap: scaleHorizontal(12) } });
