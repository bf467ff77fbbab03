/*
 * Draws a pill that acts as a radio button, with a cross on its right end when it can be removed.
 * It keeps no state: presses hand `value` to the callbacks, and the parent answers with a new
 * `active`. The cross is a neighbour of the pill and not its child, so a press on it does not
 * select as well.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, View } from 'react-native';

import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { APP_COLORS } from '../APP_COLORS';
import { APP_FONTS } from '../APP_FONTS';
import { APP_TOUCHABLE_ACTIVE_OPACITY } from '../constants';
import { KitPressable } from '../KitPressable';
import { RegularText } from '../RegularText';

type PeriodTagProps = {
  /** Comes back with every press. */
  value: string;
  /**
   * Also shown while the tag is active if `textActive` is missing or empty.
   */
  text: string;
  /** The label while the tag is active. */
  textActive?: string;
  /**
   * True unless given, so a tag that stands alone looks chosen.
   */
  active?: boolean;
  /** An active tag has a cross. */
  removable?: boolean;
  /**
   * Turns off the cross as well as the tag.
   */
  disabled?: boolean;
  onSelect?: (value: string) => void;
  onDelete?: (value: string) => void;
};

/** One of several periods in a row. */
export function PeriodTag({
  value,
  text,
  textActive,
  active = true,
  removable = false,
  disabled,
  onSelect,
  onDelete,
}: PeriodTagProps) {
  const { getLocale } = useLocale();
  // An inactive tag has to be selected before it can be removed.
  const hasCross = removable && active;
  return (
    <View style={styles.place}>
      <KitPressable
        accessibilityRole="radio"
        aria-checked={active}
        hitSlop={6}
        disabled={disabled}
        style={({ pressed }) => [styles.tag, hasCross && styles.wide, pressed && styles.pressed]}
        onPress={() => onSelect?.(value)}
      >
        <RegularText
          fontFamily={APP_FONTS.VELMORA_SANS_TEXT_REGULAR}
          fontSizeScaled={14}
          color={active ? APP_COLORS.PRIMARY : APP_COLORS.VIN_TEXT_LIGHT_GRAY}
        >
          {(active && textActive) || text}
        </RegularText>
      </KitPressable>
      {hasCross && (
        <KitPressable
          accessibilityLabel={getLocale('remove')}
          disabled={disabled}
          style={({ pressed }) => [styles.cross, pressed && styles.pressed]}
          onPress={() => onDelete?.(value)}
        >
          <X size={scaleHorizontal(12)} color={APP_COLORS.VIN_TEXT_LIGHT_GRAY} />
        </KitPressable>
      )}
    </View>
  );
}

/**
 * The cross has 10 of padding for the finger, and `right` takes those 10 off again, so the icon
 * sits 4 from the edge. At scale 1 it covers 4 + 12 = 16 of the 24 that `wide` keeps free, which
 * leaves 8 between text and icon.
 */
const styles = StyleSheet.create({
  place: { marginRight: scaleHorizontal(8) },
  tag: {
    borderRadius: 100,
    paddingHorizontal: scaleHorizontal(8),
    paddingVertical: scaleVertical(6),
    backgroundColor: APP_COLORS.BACKGROUND_GRAY_2,
  },
  wide: { paddingRight: scaleHorizontal(24) },
  pressed: { opacity: APP_TOUCHABLE_ACTIVE_OPACITY },
  cross: { position: 'absolute', top: -1, right: 4 - 10, padding: 10 },
});
