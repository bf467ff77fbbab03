import { createElement } from 'react';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  selectClientBannerPriorityBooking,
  selectClientBannerProlongation,
  selectClientBannersCount,
} from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal } from '@packages/scaling';

import { LoyaltyProgramBanner } from './LoyaltyProgramBanner';
import { NeedUploadDocumentsBanner } from './NeedUploadDocumentsBanner';
import type { Offer } from './OfferCarousel';

/** What the service wants this customer to see before the tariffs. */
export function Banners() {
  const count = useAppSelector(selectClientBannersCount);
  const hasProlongation = useAppSelector((state) => selectClientBannerProlongation(state) !== null);
  const hasPriority = useAppSelector((state) => selectClientBannerPriorityBooking(state) !== null);
  if (count === 0) return null;

  const offers: Offer[] = [];
  if (hasProlongation) offers.push('prolongation');
  if (hasPriority) offers.push('priorityBooking');
  return (
    <View style={styles.column}>
      <NeedUploadDocumentsBanner style={styles.card} />
      <LoyaltyProgramBanner style={styles.card} />
      {offers.length > 0 && createElement(getOfferCarousel(), { offers })}
    </View>
  );
}

/** Its library is loaded only for those who have an offer. */
const getOfferCarousel = (): ComponentType<{ offers: Offer[] }> => require('./OfferCarousel').OfferCarousel;

const styles = StyleSheet.create({
  column: { gap: scaleHorizontal(12), paddingTop: scaleHorizontal(8), paddingBottom: scaleHorizontal(16) },
  card: { marginHorizontal: scaleHorizontal(16) },
});
