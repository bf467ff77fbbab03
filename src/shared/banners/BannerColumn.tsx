import { StyleSheet, View } from 'react-native';

import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import {
  selectClientBannerPriorityBooking,
  selectClientBannerProlongation,
} from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';

import { LoyaltyProgramBanner } from './LoyaltyProgramBanner';
import { NeedUploadDocumentsBanner } from './NeedUploadDocumentsBanner';
import type { Offer } from './OfferCarousel';

/** One under the other; the offers share a place. */
export function BannerColumn() {
  const hasProlongation = useAppSelector((state) => selectClientBannerProlongation(state) !== null);
  const hasPriority = useAppSelector((state) => selectClientBannerPriorityBooking(state) !== null);

  const offers: Offer[] = [];
  if (hasProlongation) offers.push('prolongation');
  if (hasPriority) offers.push('priorityBooking');
  return (
    <View style={styles.column}>
      <NeedUploadDocumentsBanner style={styles.card} />
      <LoyaltyProgramBanner style={styles.card} />
      {offers.length > 0 && <OfferCarousel offers={offers} />}
    </View>
  );
}

/** Its library is loaded only for those who have an offer. */
const OfferCarousel = loadWhenDrawn(async () => (await import('./OfferCarousel')).OfferCarousel);

const styles = StyleSheet.create({
  column: { gap: scaleHorizontal(12), paddingTop: scaleHorizontal(8), paddingBottom: scaleHorizontal(16) },
  card: { marginHorizontal: scaleHorizontal(16) },
});
