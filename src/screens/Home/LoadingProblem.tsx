/*
 * Shows one fixed text for whatever went wrong, with a retry button that calls `onRetry`. It
 * neither tells kinds of failure apart nor hides itself.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/TextVelmora';
import { Touchable } from '@/shared/Touchable';
import { scaleHorizontal } from '@packages/scaling';

/** Says that something did not come, and lets the customer ask for it again. */
export const LoadingProblem = ({ onRetry }: { onRetry: () => void }) => (
  <View role="status" style={styles.row}>
    <TextVelmora locale="something_went_wrong" size={14} lineHeight={20} lineScaleAnother />
    <Touchable hitSlop={12} onPress={onRetry}>
      <TextVelmora
        locale="retry"
        size={14}
        lineHeight={20}
        lineScaleAnother
        decoration
        color={APP_COLORS.VELMORA_BLUE}
      />
    </Touchable>
  </View>
);

/**
 * Text and button stand at opposite ends of the row. When they do not fit side by side, the button
 * moves to the next line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    columnGap: scaleHorizontal(12),
    marginBottom: scaleHorizontal(16),
  },
});
