/*
 * Shows a caption with a retry button below it: 'offline' gives the text `no_internet`, and any
 * other problem gives `something_went_wrong`.
 */
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LoadingProblem as Problem } from '@/shared/useAnswer';

/**
 * `style` goes to the outer view, so the parent decides the place. The component keeps no state:
 * the parent removes it when the problem is over.
 */
type LoadingProblemProps = { problem: Problem; onRetry: () => void; style?: StyleProp<ViewStyle> };

/** Says that something did not come, and lets the customer ask for it again. */
export const LoadingProblem = ({ problem, onRetry, style }: LoadingProblemProps) => (
  <View role="status" style={style}>
    <TextVelmora look="caption" locale={problem === 'offline' ? 'no_internet' : 'something_went_wrong'} />
    <Touchable hitSlop={12} onPress={onRetry}>
      <TextVelmora look="caption" locale="retry" decoration color={APP_COLORS.VELMORA_BLUE} />
    </Touchable>
  </View>
);
