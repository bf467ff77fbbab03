/*
 * Fills a `BannerCard` with the title, a picture of a document and an optional badge. `style`,
 * `onPress` and `pending` pass through to the card.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { BannerCard } from './BannerCard';
import type { BannerCardProps } from './BannerCard';
import { BannerText } from './BannerText';
import { PersonalDocument } from './pictures/PersonalDocument';

type NeedUploadDocumentsBannerContentProps = Pick<BannerCardProps, 'style' | 'onPress' | 'pending'> & {
  title?: string;
  /**
   * Checked before the coloured box is drawn, as an empty text would leave a blue mark without
   * words.
   */
  badge?: string;
  /**
   * The sidebar gets the smaller title, 14 instead of 16.
   */
  variant: 'default' | 'sidebar';
};

export const NeedUploadDocumentsBannerContent = ({
  title,
  badge,
  variant,
  ...rest
}: NeedUploadDocumentsBannerContentProps) => (
  <BannerCard
    {...rest}
    color={APP_COLORS.GREY_LIGHT_2}
    height={96}
    picture={<PersonalDocument />}
    pictureWidth={96}
  >
    <BannerText isTitle size={variant === 'sidebar' ? 14 : 16}>
      {title}
    </BannerText>
    {badge ? (
      <View style={styles.badge}>
        <TextVelmora size={11} lineHeight={20} color={APP_COLORS.WHITE}>
          {badge}
        </TextVelmora>
      </View>
    ) : null}
  </BannerCard>
);

/**
 * The badge is only as wide as its text, because `BannerCard` aligns its texts to the start
 * instead of stretching them. The radius of 10 is half the line height of 20.
 */
const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: scaleHorizontal(8),
    borderRadius: scaleHorizontal(10),
    backgroundColor: APP_COLORS.VELMORA_BLUE,
  },
});
