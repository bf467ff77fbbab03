/*
 * Draws a warning triangle beside two lines of text, of which only the second, the link back to
 * the rent, takes a press. It keeps no state and knows nothing of the rent: the caller decides
 * when to show it and what onPress does.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Icon } from '@/shared/Icon';
import { PAGE_PADDING } from '@/shared/pages/PageFrame';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

type RentGoingDisclaimerProps = {
  /** From `useReturnToRent`, or from `useOrgRent` for companies. */
  onPress: () => void;
  /** Reaches from edge to edge of a padded page. */
  rentModelTariff?: boolean;
};

/** The customer has a car already. Leads back to it. */
export const RentGoingDisclaimer = ({ onPress, rentModelTariff = false }: RentGoingDisclaimerProps) => (
  <View style={[styles.notice, rentModelTariff && styles.wide]}>
    <Icon of={TriangleAlert} size={38} color={APP_COLORS.ORANGE_LIGHT} />
    <View style={styles.texts}>
      <TextVelmora look="text" locale="rent_is_active" />
      <TextVelmora
        look="text"
        font="VelmoraSansTextBold"
        locale="back_to_rent"
        color={APP_COLORS.VELMORA_BLUE}
        decoration
        onPress={onPress}
      />
    </View>
  </View>
);

/**
 * wide follows notice in the style list and adds only the negative margin, which undoes the
 * padding of the page around it. Without rentModelTariff that entry is false, which React Native
 * skips.
 */
const styles = StyleSheet.create({
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleHorizontal(16),
    paddingHorizontal: 20,
    paddingVertical: 10,
    borderRadius: 2,
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.08)',
  },
  wide: { marginHorizontal: -PAGE_PADDING },
  texts: { flex: 1, gap: scaleHorizontal(4) },
});
