import { StyleSheet, View } from 'react-native';

import { loadWhenDrawn } from '@/base/loadWhenDrawn';
import { CLIENT_BANNER_TYPES } from '@/store/clientBanners/clientBannersSlice';
import { scaleHorizontal } from '@packages/scaling';

import { LoyaltyProgramBanner } from './LoyaltyProgramBanner';
import { NeedUploadDocumentsBanner } from './NeedUploadDocumentsBanner';

const { DOCUMENTS_REQUIRED, LOYALTY, PROLONGATION, PRIORITY_BOOKING } = CLIENT_BANNER_TYPES;

/** One under the other; the offers share a place. */
export function BannerColumn({ types }: { types: string[] }) {
  const offers = ([PROLONGATION, PRIORITY_BOOKING] as const).filter((type) => types.includes(type));
  return (
    <View style={styles.column}>
      {types.includes(DOCUMENTS_REQUIRED) && <NeedUploadDocumentsBanner style={styles.card} />}
      {types.includes(LOYALTY) && <LoyaltyProgramBanner style={styles.card} />}
      {/* Other offers begin with the first. */}
      {offers.length > 0 && <OfferCarousel key={offers.join()} offers={offers} />}
    </View>
  );
}

/** Its library is loaded only for those who have an offer. */
const OfferCarousel = loadWhenDrawn(async () => (await import('./OfferCarousel')).OfferCarousel);

const styles = StyleSheet.create({
  column: { gap: scaleHorizontal(12), paddingTop: scaleHorizontal(8), paddingBottom: scaleHorizontal(16) },
  card: { marginHorizontal: scaleHorizontal(16) },
});
