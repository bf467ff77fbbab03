/*
 * Reads the priority booking banner from the store, picks its texts by variant and opens the
 * welcome page on a press. That page gets no parameters.
 */
import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';

import { selectClientBannerPriorityBooking } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';

import { PriorityRentBannerContent } from './PriorityRentBannerContent';
import { useBannerTexts } from './useBannerTexts';

type PriorityRentBannerProps = { style?: StyleProp<ViewStyle>; variant?: 'default' | 'simple' };

/** Offers to book the next car before others may. */
export function PriorityRentBanner({ style, variant = 'default' }: PriorityRentBannerProps) {
  const banner = useAppSelector(selectClientBannerPriorityBooking);
  const { title, description, altTitle } = useBannerTexts(banner);
  const navigation = useNavigation();
  // Stands below the hooks, which must run on each render, with or without a banner.
  if (!banner) return null;

  // The simple card carries the alternative title alone. The default one has the title with the
  // description under it.
  const texts = variant === 'simple' ? { title: altTitle } : { title, text: description };
  return (
    <PriorityRentBannerContent
      {...texts}
      variant={variant}
      style={style}
      onPress={() => navigation.navigate('PriorityRentWelcome')}
    />
  );
}
