import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { TextVelmora } from './TextVelmora';

type BadgeProps = {
  /** How what it marks stands. Only what is current is blue. */
  kind?: 'current' | 'upcoming' | 'over' | 'other';
  /** The key of its text. */
  locale?: LocaleKey;
  /** A ready text instead. */
  children?: string;
  style?: StyleProp<ViewStyle>;
};

/** A word about the thing beside it. It takes no presses. */
export const Badge = ({ kind = 'other', locale, children, style }: BadgeProps) => (
  <View style={[styles.badge, { backgroundColor: colors[kind] }, style]}>
    <TextVelmora
      look="caption"
      font="VelmoraSansTextMedium"
      locale={locale}
      numberOfLines={1}
      color={APP_COLORS.WHITE}
    >
      {children}
    </TextVelmora>
  </View>
);

const colors = {
  current: APP_COLORS.VELMORA_BLUE,
  upcoming: APP_COLORS.MEDIUM_BLUE,
  over: APP_COLORS.GREY_4,
  other: APP_COLORS.DARK_GREY,
};

const styles = StyleSheet.create({
  badge: {
    justifyContent: 'center',
    alignSelf: 'flex-start',
    height: scaleHorizontal(24),
    paddingHorizontal: scaleHorizontal(10),
    borderRadius: scaleHorizontal(12),
  },
});
