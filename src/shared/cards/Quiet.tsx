import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

type QuietProps = {
  /** The key of a hint. */
  locale?: LocaleKey;
  /** A ready hint, or whatever else stands on it. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The one tinted surface, for hints and totals. */
export const Quiet = ({ locale, children, style }: QuietProps) => (
  <View style={[styles.surface, style]}>
    {typeof children === 'object' ? (
      children
    ) : (
      <TextVelmora look="secondLine" locale={locale}>
        {children}
      </TextVelmora>
    )}
  </View>
);

const styles = StyleSheet.create({
  surface: {
    padding: scaleHorizontal(12),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
});
