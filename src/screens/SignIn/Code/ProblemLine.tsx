import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { Touchable } from '@/shared/buttons/Touchable';
import { scaleVertical } from '@packages/scaling';

import type { Problem } from './getProblem';

type ProblemLineProps = {
  problem: Problem | undefined;
  /** Given when the same code can be tried once more. */
  onRetry?: () => void;
};

/** What went wrong, under the field. Without a problem its place stays free. */
export const ProblemLine = ({ problem, onRetry }: ProblemLineProps) => (
  <View style={styles.line} accessibilityLiveRegion="polite">
    {problem && (
      <TextVelmora
        locale={problem}
        size={14}
        lineHeight={20}
        color={APP_COLORS.GUARDSMAN_RED}
        position="center"
      />
    )}
    {onRetry && (
      <Touchable style={styles.retry} hitSlop={12} onPress={onRetry}>
        <TextVelmora locale="retry" size={14} lineHeight={20} color={APP_COLORS.VELMORA_BLUE} decoration />
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', minHeight: scaleVertical(20), marginTop: scaleVertical(4) },
  retry: { marginTop: scaleVertical(4) },
});
