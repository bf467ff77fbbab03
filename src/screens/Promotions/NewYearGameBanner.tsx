import { StyleSheet } from 'react-native';

import { BORDER_RADIUS_BOX_DEFAULT } from '@/base/look/defaults';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { scaleHorizontal } from '@packages/scaling';

/** The picture of the New Year game, as wide as the page. */
export const NewYearGameBanner = () => <CustomFastImage source={banner} style={styles.banner} />;

const banner = require('../../../assets/images/promo/new-year-game.webp');

const styles = StyleSheet.create({
  banner: { width: '100%', height: scaleHorizontal(100), borderRadius: BORDER_RADIUS_BOX_DEFAULT },
});
