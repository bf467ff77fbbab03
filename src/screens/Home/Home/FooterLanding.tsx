/*
 * Shows a titled block with one product, whose logo and name together form a single touchable. A
 * press opens the product's link, the iOS one where IS_IOS is set and the Android one everywhere
 * else.
 */
import KeyRound from 'lucide-react-native/icons/key-round';
import { StyleSheet, View } from 'react-native';

import { CARVESTA_LAB_PRODUCTS } from '@/base/applications';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { Touchable } from '@/shared/buttons/Touchable';
import { Icon } from '@/shared/Icon';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { IS_IOS, scaleHorizontal } from '@packages/scaling';
import { links } from '@platform/links';

import { TitleItem } from './TitleItem';

/**
 * Read once when the module loads, so the name and the links are fixed for the whole run.
 */
const { NAME, URL } = CARVESTA_LAB_PRODUCTS.ZENTRIK;

/** The maker's other applications. */
export const FooterLanding = () => (
  <View style={styles.footer}>
    <TitleItem look="blockTitle" locale="home_screen_allservices_title" />
    <Touchable hitSlop={8} style={styles.product} onPress={() => links.open(IS_IOS ? URL.ios : URL.android)}>
      <View style={styles.logo}>
        <Icon of={KeyRound} size={32} color={APP_COLORS.WHITE} />
      </View>
      <TextVelmora look="caption">{NAME}</TextVelmora>
    </Touchable>
  </View>
);

/**
 * With flex-start the touchable is as wide as its logo or name, whichever is wider. Otherwise it
 * would fill the row and react to presses far from the logo.
 */
const styles = StyleSheet.create({
  footer: { marginTop: scaleHorizontal(16), paddingHorizontal: scaleHorizontal(16) },
  product: { alignSelf: 'flex-start', alignItems: 'center', gap: scaleHorizontal(4) },
  logo: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleHorizontal(64),
    height: scaleHorizontal(64),
    borderRadius: scaleHorizontal(10),
    backgroundColor: APP_COLORS.DARK_BLUE,
  },
});
