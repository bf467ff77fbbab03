/*
 * Shows the bonuses banner from the store as a large card or, in the other variants, as a compact
 * one. Either way a press opens the same page with the same parameters.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { NavigationService } from '@/navigation/NavigationService';
import { selectClientBannerLoyalty } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { LoyaltyProgramBannerContent } from './LoyaltyProgramBannerContent';
import { LoyaltyProgramBannerSimple } from './LoyaltyProgramBannerSimple';
import { useBannerTexts } from './useBannerTexts';

type LoyaltyProgramBannerProps = {
  style?: StyleProp<ViewStyle>;
  variant?: 'default' | 'sidebar' | 'simple';
};

/** Bonuses for a new rent. */
export function LoyaltyProgramBanner({ style, variant = 'default' }: LoyaltyProgramBannerProps) {
  const banner = useAppSelector(selectClientBannerLoyalty);
  // The hooks run before the check for a banner, since React needs them in the same order on each
  // render.
  const { title, description, altTitle } = useBannerTexts(banner);
  if (!banner) return null;

  const { benefits = [], both } = banner;
  // The page is headed by the alternative title, not by the one on the card. Missing benefits go
  // out as an empty list, while `both` may stay undefined.
  const openOffer = () =>
    NavigationService.navigate('NewRentBonusWelcome', { title: altTitle, yearPromotion: { benefits, both } });

  if (variant === 'default')
    return (
      <LoyaltyProgramBannerContent
        title={title}
        description={description}
        style={style}
        onPressBanner={openOffer}
      />
    );
  // Here `variant` can only be "sidebar" or "simple", which is what the compact card accepts. The
  // banner's description is not shown on it: "simple" puts the alternative title in its place, and
  // "sidebar" has the title alone.
  return (
    <LoyaltyProgramBannerSimple
      title={title}
      description={variant === 'simple' ? altTitle : undefined}
      variant={variant}
      style={style}
      onPress={openOffer}
    />
  );
}
