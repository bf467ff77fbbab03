import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { SCREEN_WIDTH, scaleHorizontal } from '@packages/scaling';

type TimeSlotProps = {
  value: string;
  /** What it says instead of its value. */
  valueFormatted?: string;
  selected: boolean;
  disabled: boolean;
  onPress: (value: string) => void;
};

/** An hour to choose. Those that are taken stay in sight. */
export function TimeSlot({ value, valueFormatted, selected, disabled, onPress }: TimeSlotProps) {
  const look = disabled ? 'disabled' : selected ? 'selected' : 'normal';
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={selected}
      disabled={disabled}
      style={[styles.slot, { backgroundColor: fills[look] }]}
      onPress={() => onPress(value)}
    >
      <TextVelmora look="text" color={colors[look]} position="center">
        {valueFormatted || value}
      </TextVelmora>
    </Touchable>
  );
}

const fills = {
  normal: APP_COLORS.VERY_LIGHT_PINK,
  selected: APP_COLORS.BLUE_SKY,
  disabled: APP_COLORS.GREY_SMOKE,
};
const colors = {
  normal: APP_COLORS.MAIN_DARK,
  selected: APP_COLORS.WHITE,
  disabled: APP_COLORS.GREY_LIGHT,
};

const styles = StyleSheet.create({
  // Four in a row, 8 apart. A hair less than their share, lest rounding sends the fourth to the next row.
  slot: {
    justifyContent: 'center',
    width: (SCREEN_WIDTH - 2 * PAGE_PADDING - 3 * scaleHorizontal(8)) / 4 - 0.01,
    height: scaleHorizontal(44),
    borderRadius: scaleHorizontal(8),
  },
});
