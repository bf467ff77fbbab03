/*
 * Draws the banner of the home screen, with a title and a second line over a picture. The picture
 * is rendered first and fills the box, so the text lies on top of it.
 */
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

/** The picture at the very top, under the status bar. */
export const BannerLanding = () => (
  <View style={styles.banner}>
    <CustomFastImage source={picture} resizeMode="cover" loading="eager" style={StyleSheet.absoluteFill} />
    <WelcomeView />
  </View>
);

function WelcomeView() {
  const { getLocale } = useLocale();
  return (
    <View style={styles.welcome}>
      <TextVelmora look="bannerTitle" accessibilityRole="header" color={APP_COLORS.WHITE}>
        {`${getLocale('banner_summer_carvesta_title')} ${getLocale('banner_summer_carvesta_title2')}`}
      </TextVelmora>
      <TextVelmora look="secondLine" locale="banner_summer_carvesta_text" color={APP_COLORS.WHITE} />
    </View>
  );
}

/**
 * The path has to be a literal, since the bundler resolves it at build time.
 */
const picture = require('../../../../assets/images/banners/2023_winter/banner.webp');

/**
 * The ratio gives the banner its height before the picture has loaded: 212 at a width of 375, 424
 * at 750.
 */
const styles = StyleSheet.create({
  banner: { justifyContent: 'flex-end', width: '100%', aspectRatio: 375 / 212 },
  welcome: { paddingHorizontal: scaleHorizontal(16), paddingBottom: scaleHorizontal(12) },
});
