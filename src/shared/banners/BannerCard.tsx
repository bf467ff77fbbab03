/*
 * Lays out the shared frame of the compact banners: texts take the width that the picture leaves,
 * over a plain colour, a gradient or both. The order of the children is their stacking order, so
 * the gradient comes first and the cover with the spinner last. What the card does not use itself
 * goes on to `Touchable`, and the caller's `style` comes after the card's own and wins.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { LinearGradientProps } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Touchable } from '@/shared/buttons/Touchable';
import type { TouchableProps } from '@/shared/buttons/Touchable';
import { AppActivityIndicator } from '@/shared/loading/AppActivityIndicator';
import { scaleHorizontal } from '@packages/scaling';

export type BannerCardProps = Omit<TouchableProps, 'children'> & {
  color?: string;
  /** Lies over the colour. */
  gradient?: Pick<LinearGradientProps, 'colors' | 'start' | 'end'>;
  /** A longer text makes it higher. */
  height: number;
  /** Fills the box that it gets at the right end. */
  picture: ReactNode;
  /**
   * Like `height`, it is given unscaled: the card passes both through `scaleHorizontal`, so a
   * caller must not scale them first.
   */
  pictureWidth: number;
  /** Shows a spinner and ignores presses. */
  pending?: boolean;
  /** The texts. */
  children: ReactNode;
};

/** A card with texts on its left and a picture at its right end. */
export const BannerCard = ({
  color,
  gradient,
  height,
  picture,
  pictureWidth,
  pending = false,
  style,
  children,
  ...rest
}: BannerCardProps) => (
  <Touchable
    disabled={pending}
    aria-busy={pending}
    {...rest}
    style={[styles.card, { minHeight: scaleHorizontal(height), backgroundColor: color }, style]}
  >
    {gradient && <LinearGradient {...gradient} style={StyleSheet.absoluteFill} />}
    <View style={styles.texts}>{children}</View>
    <View style={[styles.picture, { width: scaleHorizontal(pictureWidth) }]}>{picture}</View>
    {pending && (
      <View style={styles.cover}>
        <AppActivityIndicator />
      </View>
    )}
  </Touchable>
);

/**
 * `overflow` clips the gradient and the picture to the round corners. `picture` stretches to the
 * height of the card, which gives a picture laid out with `absoluteFill` a box to fill. The digits
 * added to WHITE are its alpha, 0x99 / 0xFF = 0.6, so the texts stay visible under the cover; this
 * needs a colour of six hex digits.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleHorizontal(16),
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    overflow: 'hidden',
  },
  texts: {
    flex: 1,
    alignItems: 'flex-start',
    gap: scaleHorizontal(4),
    marginRight: scaleHorizontal(8),
    paddingVertical: scaleHorizontal(16),
  },
  picture: { alignSelf: 'stretch' },
  cover: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'center',
    backgroundColor: `${APP_COLORS.WHITE}99`,
  },
});
