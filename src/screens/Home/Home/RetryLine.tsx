/*
 * Shows the caption that PROBLEMS holds for the given problem, with a retry button below it. A new
 * kind of LoadingProblem therefore needs an entry in PROBLEMS.
 */
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { PROBLEMS } from '@/shared/PROBLEMS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LoadingProblem } from '@/shared/useAnswer';

/**
 * `style` goes to the outer view: SubscriptionPanel uses it to take the line out of the flow,
 * beside its heading.
 */
type RetryLineProps = { problem: LoadingProblem; onRetry: () => void; style?: StyleProp<ViewStyle> };

/** Says that something did not come, and lets the customer ask for it again. */
export const RetryLine = ({ problem, onRetry, style }: RetryLineProps) => (
  <View role="status" style={style}>
    <TextVelmora look="caption" locale={PROBLEMS[problem]} aria-live="polite" />
    <Touchable hitSlop={12} onPress={onRetry}>
      <TextVelmora look="caption" locale="retry" decoration color={APP_COLORS.VELMORA_BLUE} />
    </Touchable>
  </View>
);
