/*
 * Reads the prolongation banner from the store and leads to the page where the rent is extended.
 * The bonuses come from a different banner, the loyalty one, and are joined in only on a press.
 */
import { useNavigation } from '@react-navigation/native';
import type { StyleProp, ViewStyle } from 'react-native';

import {
  selectClientBannerLoyalty,
  selectClientBannerProlongation,
} from '@/store/clientBanners/clientBannersSlice';
import { getRootAppState } from '@/store/getRootAppState';
import { useAppSelector } from '@/store/useAppSelector';

import { SessionProlongationBannerContent } from './SessionProlongationBannerContent';
import { useBannerTexts } from './useBannerTexts';

/** Offers to go on with a running rent. */
export function SessionProlongationBanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const banner = useAppSelector(selectClientBannerProlongation);
  const { title, description } = useBannerTexts(banner);
  const navigation = useNavigation();
  if (!banner) return null;

  // Takes the banner as an argument because the check above does not narrow its type inside a
  // function declaration.
  function openOffer({ vehicleId = 0, sessionId = '' }: NonNullable<typeof banner>) {
    // Read from the store at the press and not through a hook, so the values are current and a
    // change of the loyalty banner does not render this card again. Without that banner `benefits`
    // and `both` are undefined.
    const { benefits, both } = selectClientBannerLoyalty(getRootAppState()) ?? {};
    navigation.navigate('LoyaltyExtendSubscribe', { promo: { benefits, both }, vehicleId, sessionId });
  }

  return (
    <SessionProlongationBannerContent
      title={title}
      text={description}
      style={style}
      onPress={() => openOffer(banner)}
    />
  );
}
