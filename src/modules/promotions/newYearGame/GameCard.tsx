/*
 * Holds the pieces that the cards of the game are built from: a frame, a badge for a finished
 * game, a button and an underlined link. None of them keeps state or knows the game. The caller
 * passes the texts as locale keys and decides what a press does, and `disabled` goes straight
 * through to the touchable part.
 */
import { StyleSheet, View } from 'react-native';
import type { ViewProps } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Button } from '@/shared/buttons/Button';
import { Touchable } from '@/shared/buttons/Touchable';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import type { LocaleKey } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/** The frame of a game that has begun. It fades while it waits for the service. */
export const GameCard = ({ isWaiting, style, ...rest }: ViewProps & { isWaiting?: boolean }) => (
  <View {...rest} style={[styles.card, isWaiting && styles.waiting, style]} />
);

/**
 * The badge is as wide as its text, because `flex-start` keeps it from stretching across the card.
 */
export const GameTheEnd = () => (
  <View style={styles.end}>
    <TextVelmora
      locale="new_year_game_over"
      font="VelmoraSansTextBold"
      size={14}
      lineHeight={17}
      color={APP_COLORS.DARK_GREY}
    />
  </View>
);

type GameButtonProps = { locale: LocaleKey; isMain?: boolean; disabled?: boolean; onPress: () => void };

/**
 * `isMain` is taken out of the rest and only picks the colours: white on blue, or dark on pale
 * pink.
 */
export const GameButton = ({ locale, isMain = false, ...rest }: GameButtonProps) => (
  <Button {...rest} style={[styles.button, isMain && styles.main]}>
    <TextVelmora
      locale={locale}
      font="VelmoraSansHeadBold"
      size={14}
      lineHeight={20}
      color={isMain ? APP_COLORS.WHITE : APP_COLORS.MAIN_DARK}
      position="center"
    />
  </Button>
);

type GameLinkProps = { locale: LocaleKey; color?: string; disabled?: boolean; onPress: () => void };

/**
 * The text is small, so `hitSlop` lets a press count up to 12 points outside it.
 */
export const GameLink = ({ locale, color, ...rest }: GameLinkProps) => (
  <Touchable hitSlop={12} {...rest}>
    <TextVelmora look="secondLine" locale={locale} color={color} decoration />
  </Touchable>
);

/**
 * "B3" adds an alpha of 179 out of 255, about 70%, to the border. This works only while the blue
 * is written as "#" and six digits. In a row, `flexBasis: 0` with `flexGrow: 1` gives the buttons
 * equal widths, however long their texts are.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleHorizontal(12),
    padding: scaleHorizontal(16),
    borderWidth: 1,
    borderColor: `${APP_COLORS.VELMORA_BLUE}B3`,
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
  },
  waiting: { opacity: 0.4 },
  end: {
    alignSelf: 'flex-start',
    paddingHorizontal: scaleHorizontal(12),
    paddingVertical: scaleHorizontal(8),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  button: {
    flexGrow: 1,
    flexBasis: 0,
    height: scaleHorizontal(44),
    backgroundColor: APP_COLORS.VERY_LIGHT_PINK,
  },
  main: { backgroundColor: APP_COLORS.VELMORA_BLUE },
});
