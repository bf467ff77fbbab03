/*
 * Lays an icon and a text side by side on a tinted ground. The kind gives both the tint and the
 * usual icon, and the text comes from a locale key or ready-made. What else is passed goes to the
 * `PressableView` around them.
 */
import type { LucideIcon } from 'lucide-react-native';
import Info from 'lucide-react-native/icons/info';
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { NEWER_COLORS } from '@/base/look/newerPalettes';
import { PressableView } from '@/shared/buttons/PressableView';
import type { PressableViewProps } from '@/shared/buttons/PressableView';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type NoticeProps = Omit<PressableViewProps, 'children'> & {
  /** News, something that is due soon, or something overdue. */
  kind?: 'news' | 'soon' | 'overdue';
  /**
   * Replaces the sign of the kind, whose colour stays.
   */
  icon?: LucideIcon;
  /** The key of its text. */
  locale?: LocaleKey;
  /** A ready text instead. */
  children?: string;
};

/** Something the customer should know before all else. Several stand side by side, never stacked. */
export function Notice({
  kind = 'news',
  icon,
  locale,
  children,
  style,
  'aria-live': live,
  ...rest
}: NoticeProps) {
  // `aria-live` was taken out of `rest` so that it lands on the text, not on the pressable view.
  // The caller's `style` comes last there and may override the tint.
  const { color, sign } = kinds[kind];
  return (
    <PressableView {...rest} style={[styles.notice, { backgroundColor: color }, style]}>
      <Icon of={icon ?? sign} size={20} />
      <TextVelmora look="secondLine" aria-live={live} locale={locale} style={styles.text}>
        {children}
      </TextVelmora>
    </PressableView>
  );
}

/**
 * "soon" and "overdue" share a sign and differ only in their ground.
 */
const kinds = {
  news: { color: APP_COLORS.LIGHT_BLUE, sign: Info },
  soon: { color: NEWER_COLORS.LIGHT_YELLOW, sign: TriangleAlert },
  overdue: { color: '#FDECEA', sign: TriangleAlert },
};

/**
 * With `flex: 1` the text takes the width the icon leaves, and long ones wrap there.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    gap: scaleHorizontal(12),
    paddingHorizontal: scaleHorizontal(16),
    paddingVertical: scaleHorizontal(12),
    borderRadius: scaleHorizontal(10),
  },
  text: { flex: 1 },
});
