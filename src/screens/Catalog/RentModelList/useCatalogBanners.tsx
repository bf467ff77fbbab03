/*
 * Builds the header of the models list from up to two banners, priority rent above loyalty. The
 * tariff and the client's banners in the store decide which appear.
 */
import { StyleSheet, View } from 'react-native';

import { isTariffFreedom, isTariffVozodered } from '@/base/tariffs';
import { LoyaltyProgramBanner } from '@/shared/banners/LoyaltyProgramBanner';
import { PriorityRentBanner } from '@/shared/banners/PriorityRentBanner';
import {
  selectClientBannerLoyalty,
  selectClientBannerPriorityBooking,
} from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';

import { FreedomBadge } from './FreedomBadge';

/** What a customer gains who stays with the tariff. Nothing when there is nothing: a list would keep its room. */
export function useCatalogBanners(typeOrder: string | null) {
  // Boolean turns a missing tariff, banner or list of order types into a plain false.
  const isPriority = useAppSelector((state) =>
    Boolean(typeOrder && selectClientBannerPriorityBooking(state)?.orderTypes?.includes(typeOrder)),
  );
  // Only chooses between two looks: on a tariff with bonuses, a null banner in the store means
  // FreedomBadge instead of LoyaltyProgramBanner, never an empty place.
  const hasLoyaltyBanner = useAppSelector((state) => selectClientBannerLoyalty(state) !== null);
  const hasBonuses = isTariffFreedom(typeOrder) || isTariffVozodered(typeOrder);

  if (!isPriority && !hasBonuses) return undefined;
  return (
    <View style={styles.column}>
      {isPriority && <PriorityRentBanner variant="simple" />}
      {hasBonuses && (hasLoyaltyBanner ? <LoyaltyProgramBanner variant="simple" /> : <FreedomBadge />)}
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: scaleHorizontal(8) } });
