/*
 * Fills a `BannerCard` with the bonuses texts and a gift box. Both texts are white because the
 * ground is dark blue.
 */
import { APP_COLORS } from '@/base/look/APP_COLORS';

import { BannerCard } from './BannerCard';
import type { BannerCardProps } from './BannerCard';
import { BannerText } from './BannerText';
import { GiftBox } from './pictures/GiftBox';

type LoyaltyProgramBannerSimpleProps = Pick<BannerCardProps, 'style' | 'onPress'> & {
  title?: string;
  /**
   * May be missing: `BannerText` then renders nothing, and the title stands alone.
   */
  description?: string;
  /**
   * Decides only the size of the title, 14 in the sidebar and 16 otherwise.
   */
  variant: 'sidebar' | 'simple';
};

/** The compact card, for places where something else is the matter. */
export const LoyaltyProgramBannerSimple = ({
  title,
  description,
  variant,
  ...rest
}: LoyaltyProgramBannerSimpleProps) => (
  <BannerCard {...rest} color={APP_COLORS.DARK_BLUE} height={80} picture={<GiftBox />} pictureWidth={80}>
    <BannerText isTitle size={variant === 'sidebar' ? 14 : 16} color={APP_COLORS.WHITE}>
      {title}
    </BannerText>
    <BannerText color={APP_COLORS.WHITE}>{description}</BannerText>
  </BannerCard>
);
