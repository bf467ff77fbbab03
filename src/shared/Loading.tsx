import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { StepButton } from './buttons/StepButton';
import { AppActivityIndicator } from './loading/AppActivityIndicator';
import { TextVelmora } from './texts/TextVelmora';
import type { LoadingProblem } from './useAnswer';

export type LoadingProps = {
  problem?: LoadingProblem;
  /** What the customer should know about the problem. */
  why?: LocaleKey;
  onRetry: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Stands in place of what `useAnswer` has not brought yet: a spinner, or what went wrong and a way to ask again. */
export const Loading = ({ problem, why, onRetry, style }: LoadingProps) => (
  <View role="status" style={[styles.block, style]}>
    {problem ? (
      <>
        <TextVelmora
          look="dialogTitle"
          locale={problem === 'offline' ? 'no_internet' : 'something_went_wrong'}
          position="center"
        />
        {why && <TextVelmora look="text" locale={why} position="center" />}
        <StepButton locale="retry" onPress={onRetry} />
      </>
    ) : (
      <LateSpinner />
    )}
  </View>
);

/** Most answers come so soon that a spinner would only flash. */
function LateSpinner() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), 150);
    return () => clearTimeout(timer);
  }, []);
  return isLate && <AppActivityIndicator size="large" />;
}

const styles = StyleSheet.create({
  // It fills the free space of a page, and needs none in a card.
  block: {
    flexGrow: 1,
    justifyContent: 'center',
    gap: scaleVertical(24),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleVertical(24),
  },
});
