/*
 * Draws one entry of the menu: a fixed column for the icon, then the label over the rest of the
 * width. The whole row takes the press and changes its background while held. Whether it is a link
 * decides colour and font together.
 */
import type { LucideIcon } from 'lucide-react-native';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { APP_CARVESTA_COLORS } from '@/base/look/newerPalettes';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { KitPressable } from '@packages/ui-kit/KitPressable';

type MenuRowProps = {
  /** The locale key of its label. */
  locale: LocaleKey;
  /** Without one, the label still stands in line with the others. */
  icon?: LucideIcon;
  /** Blue, and bold because blue is pale. */
  isLink?: boolean;
  /**
   * Sets the row apart from the group above it.
   */
  marginTop?: boolean;
  /**
   * Independent of `isLink`: the log-out entry is underlined without being blue.
   */
  underlined?: boolean;
  onPress: () => void;
};

export function MenuRow({ locale, icon, isLink = false, marginTop, underlined, onPress }: MenuRowProps) {
  // Shared by icon and label, so that they cannot differ.
  const color = isLink ? APP_CARVESTA_COLORS.BLUE_MAIN : APP_COLORS.MAIN_DARK;
  // The icon's column is drawn even when empty, since its width is what keeps the labels in line.
  return (
    <KitPressable
      style={({ pressed }) => [styles.row, marginTop && styles.top, pressed && styles.pressed]}
      onPress={onPress}
    >
      <View style={styles.icon}>{icon && <Icon of={icon} color={color} />}</View>
      <TextVelmora
        look="text"
        locale={locale}
        font={isLink ? 'VelmoraSansTextBold' : 'VelmoraSansTextRegular'}
        color={color}
        decoration={underlined}
        style={styles.label}
      />
    </KitPressable>
  );
}

/**
 * The height follows the screen's scale but never falls below 44: a scaled 38 gives 44, a scaled
 * 50 gives 50.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    minHeight: Math.max(44, scaleHorizontal(44)),
    paddingHorizontal: scaleHorizontal(16),
  },
  top: { marginTop: scaleVertical(8) },
  pressed: { backgroundColor: APP_COLORS.VERY_LIGHT_PINK },
  icon: { width: scaleHorizontal(24) },
  label: { flex: 1 },
});
