import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { TextKey } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { PressableComponent } from './PressableComponent';

type PillButtonProps<Key extends string> = {
  locale: TextKey<Key>;
  kind: keyof typeof looks;
  onPress: () => void;
};

export const PillButton = <Key extends string>({ locale, kind, onPress }: PillButtonProps<Key>) => (
  <PressableComponent innerStyle={[styles.pill, { backgroundColor: looks[kind].fill }]} onPress={onPress}>
    <TextVelmora
      locale={locale}
      font="VelmoraSansHeadMedium"
      size={16}
      lineHeight={20}
      color={looks[kind].text}
    />
  </PressableComponent>
);

const looks = {
  next: { fill: APP_COLORS.BLUE_SKY, text: APP_COLORS.WHITE },
  dark: { fill: APP_COLORS.DARK_BLUE, text: APP_COLORS.WHITE },
  light: { fill: APP_COLORS.WHITE, text: APP_COLORS.MAIN_DARK },
};

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleVertical(48),
    borderRadius: scaleVertical(24),
  },
});
