/*
 * Draws one row of the car's controls: an icon, a text and, if the state asks for it, a dot. It
 * keeps no state; the caller decides when it is disabled and what a press does.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleCircle, scaleHorizontal } from '@packages/scaling';

type ControlButtonProps = {
  icon: LucideIcon;
  /**
   * A translation key, which the caller may change with the car's state.
   */
  text: LocaleKey;
  /**
   * Goes on to `Touchable` with the rest of the props, and also dims the row.
   */
  disabled: boolean;
  onPress: () => void;
  /** The car is as the button says. */
  activeDot?: boolean;
};

export const ControlButton = ({ icon, text, activeDot, ...rest }: ControlButtonProps) => (
  <Touchable {...rest} activeOpacity={0.3} style={[styles.row, rest.disabled && styles.busy]}>
    <Icon of={icon} />
    <TextVelmora
      look="text"
      font="VelmoraSansTextBold"
      color={APP_COLORS.VELMORA_BLUE}
      locale={text}
      style={styles.text}
    />
    {activeDot && <View style={styles.dot} />}
  </Touchable>
);

/**
 * The text takes all the free width, which pushes the dot to the right edge whatever the text's
 * length.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    minHeight: scaleHorizontal(56),
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  busy: { opacity: 0.4 },
  text: { flex: 1 },
  dot: { ...scaleCircle(12), backgroundColor: APP_COLORS.VELMORA_BLUE },
});
