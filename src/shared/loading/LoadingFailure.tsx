import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { scaleVertical } from '@packages/scaling';

import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';

type LoadingFailureProps = { onRetry: () => void; style?: StyleProp<ViewStyle> };

/** Stands in place of what did not come, and lets the customer ask for it again. */
export const LoadingFailure = ({ onRetry, style }: LoadingFailureProps) => (
  <View role="status" style={[styles.block, style]}>
    <TextVelmora
      locale="something_went_wrong"
      font="VelmoraSansHeadMedium"
      size={22}
      lineHeight={28}
      position="center"
    />
    <StepButton locale="retry" onPress={onRetry} />
  </View>
);

const styles = StyleSheet.create({ block: { gap: scaleVertical(24) } });
