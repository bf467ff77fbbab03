/*
 * Draws a card from ready texts and a picture, with two separate places to press. The link is a
 * sibling drawn after the card, so a press on it calls linkAction and not action. Either handler
 * may be left out: the place still reacts to the finger, but nothing is called. Sizes come from
 * the kit's scaling functions and are worked out once, when the module loads.
 */
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { ImageSourcePropType } from 'react-native';

import { APP_COLORS } from './APP_COLORS';
import { APP_FONTS } from './APP_FONTS';
import { APP_TOUCHABLE_ACTIVE_OPACITY } from './constants';
import { PressableWithScaleEffect } from './PressableWithScaleEffect';
import { RegularText } from './RegularText';
import { scaleFontSizeUIKit, scaleHorizontalUIKit, scaleVerticalUIKit } from './scaling';

type CarCardProps = {
  name: string;
  carDescription: string;
  /**
   * Shown as it comes: the card does no counting and chooses no plural form.
   */
  carCountText: string;
  carImage: ImageSourcePropType;
  /** The card is pressed. */
  action?: () => void;
  /** The link on it is pressed. */
  linkAction?: () => void;
  price: string;
  linkText: string;
};

/** A car model with its count, its picture and its price. */
export const CarCard = ({
  name,
  carDescription,
  carCountText,
  carImage,
  action,
  linkAction,
  price,
  linkText,
}: CarCardProps) => (
  <View>
    <PressableWithScaleEffect style={styles.card} onPress={() => action?.()}>
      <View style={styles.header}>
        <RegularText innerStyle={[styles.strong, styles.name]}>{name}</RegularText>
        <View style={styles.badge}>
          <RegularText innerStyle={styles.count}>{carCountText}</RegularText>
        </View>
      </View>
      <RegularText innerStyle={styles.description}>{carDescription}</RegularText>
      <View style={styles.picture}>
        <Image source={carImage} resizeMode="contain" style={styles.image} />
      </View>
      <View style={styles.bottom}>
        <RegularText innerStyle={styles.strong}>{price}</RegularText>
      </View>
    </PressableWithScaleEffect>
    {/* It lies on the card, not in it: screen readers and browsers know no button in a button. */}
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={APP_TOUCHABLE_ACTIVE_OPACITY}
      delayPressIn={0}
      style={styles.linkArea}
      onPress={() => linkAction?.()}
    >
      <RegularText isUnderlined innerStyle={styles.link}>
        {linkText}
      </RegularText>
    </TouchableOpacity>
  </View>
);

/**
 * The card's side padding. The picture takes it back with a negative margin to reach both edges,
 * and the link repeats it to line up with the texts above, so the three must change together.
 */
const SPACE = scaleHorizontalUIKit(12);

/**
 * The card's height is fixed, so what header and description leave is shared by picture and bottom
 * row as 1 to 0.2: of 120 free units, 100 and 20. A longer description therefore makes the picture
 * smaller, not the card higher. A long name shrinks and wraps instead of pushing the badge out.
 * The link is placed against the outer View, which is as high as the card, and its 65% limit
 * leaves the right side to the price.
 */
const styles = StyleSheet.create({
  card: {
    width: '100%',
    height: scaleVerticalUIKit(236),
    borderRadius: 16,
    paddingHorizontal: SPACE,
    paddingVertical: scaleVerticalUIKit(12),
    backgroundColor: APP_COLORS.UI_WHITE,
  },
  header: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 2 },
  strong: {
    fontFamily: APP_FONTS.VELMORA_SANS_HEAD_MEDIUM,
    fontSize: scaleFontSizeUIKit(18),
    fontWeight: '500',
  },
  name: { flexShrink: 1 },
  badge: {
    justifyContent: 'center',
    height: scaleVerticalUIKit(22),
    borderRadius: 4,
    paddingHorizontal: scaleHorizontalUIKit(6),
    backgroundColor: APP_COLORS.UI_PROGRESSIVE_BLUE,
  },
  count: {
    fontFamily: APP_FONTS.VELMORA_SANS_HEAD_REGULAR,
    fontSize: scaleFontSizeUIKit(14),
    color: APP_COLORS.UI_WHITE,
  },
  description: { fontFamily: APP_FONTS.VELMORA_SANS_HEAD_REGULAR, fontSize: scaleFontSizeUIKit(12) },
  picture: { flex: 1, marginTop: scaleVerticalUIKit(4), marginHorizontal: -SPACE },
  image: { width: '100%', height: '100%' },
  bottom: { flex: 0.2, alignItems: 'flex-end', justifyContent: 'center' },
  linkArea: {
    position: 'absolute',
    bottom: 0,
    left: 0,
    maxWidth: '65%',
    paddingHorizontal: SPACE,
    paddingVertical: scaleVerticalUIKit(16),
  },
  link: { fontSize: scaleFontSizeUIKit(12), color: APP_COLORS.UI_PROGRESSIVE_BLUE },
});
