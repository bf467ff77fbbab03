import type { LucideIcon } from 'lucide-react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import ExternalLink from 'lucide-react-native/icons/external-link';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { PressableView } from '@/shared/buttons/PressableView';
import type { PressableViewProps } from '@/shared/buttons/PressableView';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type RowProps = Omit<PressableViewProps, 'children'> & {
  icon?: LucideIcon;
  /** Stands in place of an icon: a number, a small picture. */
  picture?: ReactNode;
  /** The key of its title. */
  locale?: LocaleKey;
  /** A ready title instead. */
  children?: ReactNode;
  /** A second, smaller line: its key. */
  info?: LocaleKey;
  infoColor?: string;
  /** What stands at the right end: a text, a `Price`, a `Badge`, a `Switch`. */
  value?: ReactNode;
  /** Underlined titles lead on without a chevron. */
  isUnderlined?: boolean;
  /** It leads out of the application. */
  isExternal?: boolean;
  /** The last one of a group has no line under it. */
  isLast?: boolean;
};

/** A line of a list or of settings. With `onPress` all of it is a button that leads on. */
export function Row({
  icon,
  picture,
  locale,
  children,
  info,
  infoColor = APP_COLORS.TEXT_DARK_GRAY_3,
  value,
  isUnderlined = false,
  isExternal = false,
  isLast = false,
  style,
  ...rest
}: RowProps) {
  return (
    <PressableView {...rest} style={[styles.row, !isLast && styles.line, style]}>
      {icon ? <Icon of={icon} /> : picture}
      <View style={styles.texts}>
        <TextVelmora look="text" locale={locale} decoration={isUnderlined} style={styles.title}>
          {children}
        </TextVelmora>
        {info && <TextVelmora look="caption" locale={info} color={infoColor} />}
      </View>
      {typeof value === 'string' ? <TextVelmora look="textStrong">{value}</TextVelmora> : value}
      {rest.onPress && !isUnderlined && (
        <View style={!isExternal && styles.chevron}>
          <Icon of={isExternal ? ExternalLink : ChevronRight} size={20} color={APP_COLORS.GREY} />
        </View>
      )}
    </PressableView>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    minHeight: scaleHorizontal(56),
    paddingVertical: scaleHorizontal(8),
  },
  line: { borderBottomWidth: 1, borderColor: APP_COLORS.VERY_LIGHT_PINK },
  texts: { flex: 1, gap: scaleHorizontal(4) },
  title: { textDecorationColor: APP_COLORS.GREY_2 },
  // Its tip stands on the page's edge, whatever room the icon leaves round it.
  chevron: { marginRight: scaleHorizontal(-7) },
});
