import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import type { Problem } from './getProblem';

type ProblemLineProps = {
  problem: Problem | undefined;
  /** Given when the same code can be tried once more. */
  onRetry?: () => void;
};

/** What went wrong, under the field. Without a problem its place stays free. */
export const ProblemLine = ({ problem, onRetry }: ProblemLineProps) => (
  <View style={styles.line}>
    {problem && (
      <TextVelmora
        look="secondLine"
        aria-live="polite"
        locale={problem}
        color={APP_COLORS.GUARDSMAN_RED}
        position="center"
      />
    )}
    {onRetry && (
      <Touchable style={styles.retry} hitSlop={12} onPress={onRetry}>
        <TextVelmora look="secondLine" locale="retry" color={APP_COLORS.VELMORA_BLUE} decoration />
      </Touchable>
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { alignItems: 'center', minHeight: scaleHorizontal(20), marginTop: scaleHorizontal(4) },
  retry: { marginTop: scaleHorizontal(4) },
});
