import { StyleSheet, View } from 'react-native';

import { StepButton } from '@/shared/buttons/StepButton';
import { PROBLEMS } from '@/shared/PROBLEMS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LoadingProblem } from '@/shared/useAnswer';
import { useIsLate } from '@/shared/useIsLate';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { AppActivityIndicator } from './AppActivityIndicator';

type LoadingPartProps = { problem?: LoadingProblem; onRetry: () => void };

/** `Loading` for a part of a page that has more to show: a card, a dialog, a sheet. */
export const LoadingPart = ({ problem, onRetry }: LoadingPartProps) => (
  <View role="status" style={styles.block}>
    {problem ? (
      <>
        <TextVelmora look="text" locale={PROBLEMS[problem]} aria-live="polite" position="center" />
        <StepButton kind="side" locale="retry" onPress={onRetry} />
      </>
    ) : (
      <LateSpinner />
    )}
  </View>
);

const LateSpinner = () => useIsLate(true) && <AppActivityIndicator size="large" />;

const styles = StyleSheet.create({
  // It fills the free space of a page, and needs none in a card.
  block: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: scaleHorizontal(16),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
  },
});
