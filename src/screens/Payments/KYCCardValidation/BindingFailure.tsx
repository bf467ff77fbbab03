import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { StepButton } from '@/shared/StepButton';
import { TextVelmora } from '@/shared/TextVelmora';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import type { BindingProblem } from './useCardBinding';

type BindingFailureProps = { problem: BindingProblem; onRetry: () => void };

/** Why the card is not bound yet, and the way to try again. */
export const BindingFailure = ({ problem, onRetry }: BindingFailureProps) => (
  <SafeAreaView edges={EDGES_ONLY_BOTTOM} style={styles.page}>
    <View style={styles.words}>
      <TextVelmora
        locale={problem === 'refused' ? 'payment_not_made' : 'something_went_wrong'}
        accessibilityRole="header"
        font="VelmoraSansHeadBold"
        size={24}
        lineHeight={30}
      />
      <TextVelmora
        locale={problem === 'refused' ? 'payment_not_made_text_2' : 'check_connection'}
        size={16}
        lineHeight={22}
      />
    </View>
    <StepButton locale="retry" onPress={onRetry} />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  page: { flex: 1, paddingHorizontal: scaleHorizontal(16), paddingBottom: scaleVertical(16) },
  words: { flex: 1, justifyContent: 'center', gap: scaleVertical(12) },
});
