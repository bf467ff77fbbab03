/*
 * Fills a `BannerCard` with the texts and picture of the priority offer. Size, gradient and
 * picture are fixed here.
 */
import { StyleSheet } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { CustomFastImage } from '@/shared/CustomFastImage';

import { BannerCard } from './BannerCard';
import type { BannerCardProps } from './BannerCard';
import { BannerText } from './BannerText';

type PriorityRentBannerContentProps = Pick<BannerCardProps, 'style' | 'onPress'> & {
  title?: string;
  text?: string;
  variant: 'default' | 'simple';
};

export const PriorityRentBannerContent = ({
  title,
  text,
  variant,
  ...rest
}: PriorityRentBannerContentProps) => (
  <BannerCard
    {...rest}
    {...sizes[variant]}
    gradient={gradient}
    picture={<CustomFastImage source={picture} style={StyleSheet.absoluteFill} />}
  >
    <BannerText isTitle size={16}>
      {title}
    </BannerText>
    <BannerText>{text}</BannerText>
  </BannerCard>
);

const picture = require('../../../assets/images/home_banners/priority-rent.webp');

/**
 * Unscaled, as `BannerCard` scales them itself. The default height of 112 is also the one with
 * which `OfferCarousel` starts, so change them together.
 */
const sizes = { default: { height: 112, pictureWidth: 136 }, simple: { height: 80, pictureWidth: 116 } };

/**
 * Runs from the bottom left corner to the top right, in fractions of the card. Each colour has an
 * alpha of 0x99, or 0.6, and no plain colour is set, so what lies behind the card tints it.
 */
const gradient = {
  colors: [`${APP_COLORS.VELMORA_BLUE}99`, `${APP_COLORS.VERY_LIGHT_PINK}99`],
  start: { x: 0, y: 1 },
  end: { x: 1, y: 0 },
} as const;
