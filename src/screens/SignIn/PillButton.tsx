import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/TextVelmora';
import type { TextKey } from '@packages/localisation';
import { scaleVertical } from '@packages/scaling';

import { PressableComponent } from './PressableComponent';

type PillButtonProps<Key extends string> = {
  locale: TextKey<Key>;
  /** White with dark text; otherwise dark blue with white text. */
  isLight?: boolean;
  onPress: () => void;
};

export const PillButton = <Key extends string>({ locale, isLight, onPress }: PillButtonProps<Key>) => (
  <PressableComponent innerStyle={[styles.pill, isLight && styles.light]} onPress={onPress}>
    <TextVelmora
      locale={locale}
      font="VelmoraSansHeadMedium"
      size={16}
      lineHeight={20}
      color={isLight ? APP_COLORS.MAIN_DARK : APP_COLORS.WHITE}
    />
  </PressableComponent>
);

const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleVertical(48),
    borderRadius: scaleVertical(24),
    backgroundColor: APP_COLORS.DARK_BLUE,
  },
  light: { backgroundColor: APP_COLORS.WHITE },
});
