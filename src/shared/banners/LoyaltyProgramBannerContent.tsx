/*
 * Draws the large bonuses card. The picture fills the card and comes first, so the texts lie over
 * it. `space-between` holds the title at the top and pushes the strip to the bottom.
 */
import { StyleSheet, View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { SCREEN_WIDTH, scaleHorizontal } from '@packages/scaling';

type LoyaltyProgramBannerContentProps = {
  title?: string;
  /**
   * When it is missing or empty, the strip is left out too, so no bare dark bar covers the
   * picture.
   */
  description?: string;
  style?: StyleProp<ViewStyle>;
  onPressBanner: () => void;
};

/** The large card: a picture under the title, and a strip with the second text. */
export const LoyaltyProgramBannerContent = ({
  title,
  description,
  style,
  onPressBanner,
}: LoyaltyProgramBannerContentProps) => (
  <Touchable style={[styles.card, style]} onPress={onPressBanner}>
    <CustomFastImage source={picture} resizeMode="cover" style={StyleSheet.absoluteFill} />
    <TextVelmora look="pageTitle" style={styles.title}>
      {title}
    </TextVelmora>
    {description ? (
      <View style={styles.strip}>
        <View style={styles.mark} />
        <TextVelmora look="text" color={APP_COLORS.WHITE} style={styles.description}>
          {description}
        </TextVelmora>
      </View>
    ) : null}
  </Touchable>
);

/**
 * The path must stay a literal, as the bundler resolves it at build time.
 */
const picture = require('../../../assets/images/promo/yearPromotion/2023_winter/yearPromotion.webp');

/**
 * Keeps the card 1.23 times as wide as high, with 32 for side margins of 16 each. On a screen 375
 * wide at scale 1 that is 343 / 1.23, about 279, and a strip of about 70. It is worked out once,
 * when the module loads.
 */
const HEIGHT = (SCREEN_WIDTH - scaleHorizontal(32)) / 1.23;

/**
 * Both heights are minimums, so longer texts make the card grow instead of being cut off by
 * `overflow`. The added 80 is a hex alpha, 128 / 255 or about half, and needs BLACK to have six
 * hex digits.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    minHeight: HEIGHT,
    borderRadius: BORDER_RADIUS_BOX_DEFAULT,
    overflow: 'hidden',
  },
  title: { margin: scaleHorizontal(16) },
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: HEIGHT / 4,
    backgroundColor: `${APP_COLORS.BLACK}80`,
  },
  mark: { alignSelf: 'stretch', width: scaleHorizontal(8), backgroundColor: APP_COLORS.VELMORA_BLUE },
  description: { flex: 1, margin: scaleHorizontal(12) },
});
