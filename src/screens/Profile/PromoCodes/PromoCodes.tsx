import { StyleSheet, View } from 'react-native';

import { Page } from '@/shared/pages/Page';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { Coupon } from './Coupon';

/** The service gives out no promo codes yet. */
export const PromoCodes = () => (
  <Page contentContainerStyle={styles.page}>
    <View style={styles.picture}>
      <Coupon />
    </View>
    <TextVelmora look="dialogTitle" locale="dont_have_promo_codes" position="center" />
  </Page>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center', justifyContent: 'center', gap: scaleHorizontal(23) },
  picture: { width: scaleHorizontal(105), height: scaleHorizontal(105) },
});
