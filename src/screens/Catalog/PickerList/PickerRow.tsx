/*
 * Draws one record of a picker list as a pressable row with an optional picture, its text and a
 * check mark if it is selected. The row keeps no state: selection comes from outside and shows in
 * the text colour, the mark and aria-selected.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type PickerRowProps = {
  /**
   * Used only for the border. Each row draws its lower line and row 0 adds the upper one, so no
   * line between two rows is doubled.
   */
  index: number;
  /**
   * May be missing; the row then keeps its minimum height and can still be pressed.
   */
  text?: string;
  /** The address of a picture. */
  image?: string;
  selected: boolean;
  onPress: () => void;
};

export const PickerRow = ({ index, text, image, selected, onPress }: PickerRowProps) => (
  <Touchable aria-selected={selected} style={[styles.row, index === 0 && styles.first]} onPress={onPress}>
    {image && <CustomFastImage source={{ uri: image }} style={styles.picture} />}
    <TextVelmora
      look="button"
      lineHeight={18}
      color={selected ? APP_COLORS.VELMORA_BLUE : APP_COLORS.MAIN_DARK}
      style={styles.text}
    >
      {text}
    </TextVelmora>
    {selected && <Icon of={Check} size={20} color={APP_COLORS.VELMORA_BLUE} />}
  </Touchable>
);

/**
 * The text takes all the free width, which holds the check mark at the right edge even beside a
 * short word.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    minHeight: scaleHorizontal(56),
    paddingVertical: scaleHorizontal(8),
    borderBottomWidth: 1,
    borderColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  first: { borderTopWidth: 1 },
  picture: { width: scaleHorizontal(50), height: scaleHorizontal(30) },
  text: { flex: 1, letterSpacing: scaleHorizontal(-0.14) },
});
