/*
 * Picks the banners to show from the types in the store and stacks them in a fixed order:
 * documents, bonuses, then one carousel for the offers. Only types are passed down; each card
 * reads its own banner from the store. With no types the column is left out together with its
 * padding, while `PressGuard` stays.
 */
import { StyleSheet, View } from 'react-native';

import { CLIENT_BANNER_TYPES, clientBannersSelectors } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';
import { PressGuard } from '@platform/PressGuard';

import { LoyaltyProgramBanner } from './LoyaltyProgramBanner';
import { NeedUploadDocumentsBanner } from './NeedUploadDocumentsBanner';
import { OfferCarousel } from './OfferCarousel';

const { DOCUMENTS_REQUIRED, LOYALTY, PROLONGATION, PRIORITY_BOOKING } = CLIENT_BANNER_TYPES;

/** What the service wants this customer to see before the tariffs, one under the other. The offers share a place. */
export function Banners() {
  const types = useAppSelector(clientBannersSelectors.selectIds);
  // Filtering a fixed list keeps the order independent of the store: types "priorityBooking",
  // "loyalty", "prolongation" give "prolongation", "priorityBooking". The joined result is the
  // carousel's key, so a mere change of order in the store does not mount it again, but a changed
  // set does.
  const offers = ([PROLONGATION, PRIORITY_BOOKING] as const).filter((type) => types.includes(type));
  return (
    <>
      {types.length > 0 && (
        <View style={styles.column}>
          {types.includes(DOCUMENTS_REQUIRED) && <NeedUploadDocumentsBanner style={styles.card} />}
          {types.includes(LOYALTY) && <LoyaltyProgramBanner style={styles.card} />}
          {/* Other offers begin with the first. */}
          {offers.length > 0 && <OfferCarousel key={offers.join()} offers={offers} />}
        </View>
      )}
      <PressGuard key={types.join()} />
    </>
  );
}

/**
 * The side margin sits on the cards and not on the column, because the carousel needs the full
 * width of the screen.
 */
const styles = StyleSheet.create({
  column: { gap: scaleHorizontal(12), paddingTop: scaleHorizontal(8), paddingBottom: scaleHorizontal(16) },
  card: { marginHorizontal: scaleHorizontal(16) },
});
