/*
 * Draws the wide rounded button of the greetings and onboarding pages. `kind` picks the fill and
 * the text colour together from `looks`, so the two can't be combined wrongly by a caller.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { PressableComponent } from './PressableComponent';

type PillButtonProps = {
  locale: LocaleKey;
  kind: keyof typeof looks;
  onPress: () => void;
};

export const PillButton = ({ locale, kind, onPress }: PillButtonProps) => (
  <PressableComponent innerStyle={[styles.pill, { backgroundColor: looks[kind].fill }]} onPress={onPress}>
    <TextVelmora look="button" locale={locale} color={looks[kind].text} />
  </PressableComponent>
);

/**
 * The keys are the permitted values of `kind`: a new entry here is all that another look needs.
 */
const looks = {
  next: { fill: APP_COLORS.BLUE_SKY, text: APP_COLORS.WHITE },
  dark: { fill: APP_COLORS.DARK_BLUE, text: APP_COLORS.WHITE },
  light: { fill: APP_COLORS.WHITE, text: APP_COLORS.MAIN_DARK },
};

/**
 * The radius is half the height, which makes the ends round; change both together.
 */
const styles = StyleSheet.create({
  pill: {
    alignItems: 'center',
    justifyContent: 'center',
    height: scaleHorizontal(48),
    borderRadius: scaleHorizontal(24),
  },
});
