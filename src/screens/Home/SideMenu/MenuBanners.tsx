/*
 * Reads the ids of the current banners from the store and draws those two kinds that belong in the
 * menu, documents before the offer whatever their order in the store. Other kinds are passed over.
 */
import { StyleSheet, View } from 'react-native';

import { LoyaltyProgramBanner } from '@/shared/banners/LoyaltyProgramBanner';
import { NeedUploadDocumentsBanner } from '@/shared/banners/NeedUploadDocumentsBanner';
import { CLIENT_BANNER_TYPES, clientBannersSelectors } from '@/store/clientBanners/clientBannersSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';
import { PressGuard } from '@platform/PressGuard';

import { Line } from './Line';

/** What the service wants of the customer or offers them, between two lines; without any, one line alone. */
export function MenuBanners() {
  const types = useAppSelector(clientBannersSelectors.selectIds);
  const needsDocuments = types.includes(CLIENT_BANNER_TYPES.DOCUMENTS_REQUIRED);
  const hasOffer = types.includes(CLIENT_BANNER_TYPES.LOYALTY);

  if (!needsDocuments && !hasOffer) return <Line />;
  // The guard's key is made of all the ids, so it is mounted anew whenever a banner comes, goes or
  // changes place.
  return (
    <>
      <Line marginBottom />
      <View style={styles.banners}>
        {needsDocuments && <NeedUploadDocumentsBanner variant="sidebar" />}
        {hasOffer && <LoyaltyProgramBanner variant="sidebar" style={needsDocuments && styles.second} />}
      </View>
      <Line marginTop />
      <PressGuard key={types.join()} />
    </>
  );
}

/**
 * The upper margin of the offer applies only below the documents banner; alone, it stands right
 * under the line.
 */
const styles = StyleSheet.create({
  banners: { paddingHorizontal: scaleHorizontal(16) },
  second: { marginTop: scaleVertical(6) },
});
