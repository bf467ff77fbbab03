/*
 * Fills the space it is given with a centred text on black and one button under it.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { StepButton } from '@/shared/buttons/StepButton';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

type CameraNoticeProps = {
  /**
   * A ready text, unlike `button`, which is a locale key that `StepButton` receives as such.
   */
  text: string;
  button: LocaleKey;
  onPress: () => void;
};

/** Stands in place of the picture: why there is none, and the way on. */
export const CameraNotice = ({ text, button, onPress }: CameraNoticeProps) => (
  <View style={styles.column}>
    <TextVelmora look="text" color={APP_COLORS.WHITE}>
      {text}
    </TextVelmora>
    <StepButton locale={button} onPress={onPress} />
  </View>
);

/**
 * `flex: 1` needs a parent with a height. The text is white, so it depends on this dark
 * background.
 */
const styles = StyleSheet.create({
  column: {
    flex: 1,
    justifyContent: 'center',
    gap: scaleVertical(24),
    backgroundColor: APP_COLORS.BLACK,
    paddingHorizontal: scaleHorizontal(16),
  },
});
