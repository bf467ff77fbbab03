import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type CameraNoticeProps = {
  text: string;
  /** A locale key. */
  button: string;
  onPress: () => void;
};

/** Stands in place of the picture: why there is none, and the way on. */
export const CameraNotice = ({ text, button, onPress }: CameraNoticeProps) => (
  <View style={styles.column}>
    <Paragraph color={APP_COLORS.WHITE}>{text}</Paragraph>
    <StepButton locale={button} onPress={onPress} />
  </View>
);

const styles = StyleSheet.create({
  column: {
    flex: 1,
    justifyContent: 'center',
    gap: scaleVertical(24),
    backgroundColor: APP_COLORS.BLACK,
    paddingHorizontal: scaleHorizontal(16),
  },
});
