import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { velmoraTextFont } from '@/base/look/velmoraTextFont';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { TextKey } from '@packages/localisation';
import { scaleFontSize } from '@packages/scaling';

type NavHeaderProps<Key extends string> = {
  title?: string;
  /** Shown when there is no `title`. */
  locale?: TextKey<Key>;
  /** On the dark header of a promotion's car. */
  isPromotionCar?: boolean;
};

function Title<Key extends string>({ title, locale, isPromotionCar = false }: NavHeaderProps<Key>) {
  return (
    <View style={styles.row}>
      <TextVelmora
        locale={locale}
        accessibilityRole="header"
        numberOfLines={2}
        color={isPromotionCar ? APP_COLORS.WHITE : APP_COLORS.BLACK}
        style={styles.title}
      >
        {title}
      </TextVelmora>
    </View>
  );
}

/** The title of a screen. */
export const NavHeader = memo(Title) as typeof Title;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexGrow: 1, flexShrink: 1, alignItems: 'center', justifyContent: 'center' },
  title: {
    ...velmoraTextFont.VelmoraSansHeadRegular,
    flexShrink: 1,
    fontSize: scaleFontSize(16),
    lineHeight: scaleFontSize(18),
    paddingVertical: 2, // "g" and "у" reach below so low a line
    textAlign: 'center',
  },
});
