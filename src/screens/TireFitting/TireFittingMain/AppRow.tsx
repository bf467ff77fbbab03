/*
 * Draws one fact as a row: a label with its tags, a smaller caption beneath and, at the far end,
 * an icon that can be pressed. Apart from the label each part depends on its own prop, so a caller
 * leaves out what it doesn't know and the row closes up. The row keeps no state.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { AppRowTag } from '@/modules/tireFitting/AppRowTag';
import { Touchable } from '@/shared/buttons/Touchable';
import { Quiet } from '@/shared/cards/Quiet';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type AppRowProps = {
  label: string;
  value?: string;
  /** A value that says how things stand. */
  status?: string;
  /** Small, under the line. */
  description?: string;
  pressIcon?: LucideIcon;
  /** What a press on the icon does, for screen readers. */
  pressLabel?: string;
  /**
   * Without it the icon is still drawn but can't be pressed. Without `pressIcon` it is not used,
   * as the row itself doesn't react to a press.
   */
  onPress?: () => void;
};

/** A fact about an appointment. */
export const AppRow = ({
  label,
  value,
  status,
  description,
  pressIcon,
  pressLabel,
  onPress,
}: AppRowProps) => (
  <Quiet style={styles.row}>
    <View style={styles.texts}>
      <View style={styles.line}>
        <TextVelmora look="secondLine">{label}</TextVelmora>
        {value && <AppRowTag value={value} />}
        {status && <AppRowTag type="status" value={status} />}
      </View>
      {description && (
        <TextVelmora look="caption" color={APP_COLORS.TEXT_DARK_GRAY_3}>
          {description}
        </TextVelmora>
      )}
    </View>
    {pressIcon && (
      <Touchable hitSlop={12} accessibilityLabel={pressLabel} disabled={!onPress} onPress={onPress}>
        <Icon of={pressIcon} size={20} color={APP_COLORS.VELMORA_BLUE} />
      </Touchable>
    )}
  </Quiet>
);

/**
 * `texts` takes the width that the icon leaves, so a long label or tag wraps inside `line` instead
 * of pushing the icon out. `rowGap` counts once it has wrapped.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(12),
    minHeight: scaleHorizontal(44),
    paddingHorizontal: scaleHorizontal(12),
    paddingVertical: scaleHorizontal(8),
    borderRadius: scaleHorizontal(8),
  },
  texts: { flex: 1, gap: scaleHorizontal(4) },
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: scaleHorizontal(8),
    rowGap: scaleHorizontal(4),
  },
});
