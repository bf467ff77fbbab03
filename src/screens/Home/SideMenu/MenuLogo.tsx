import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { TextVelmora } from '@/shared/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

/** The application's mark, a road that turns into the letter C, and its name. */
export const MenuLogo = () => (
  <View style={styles.logo}>
    <Svg width={scaleHorizontal(24)} height={scaleHorizontal(24)} viewBox="3 4 24 24">
      <Path d={ROAD} stroke={APP_COLORS.WHITE} strokeWidth={5.4} fill="none" />
      <Path d={ROAD} stroke={APP_COLORS.VELMORA_BLUE} strokeWidth={0.9} strokeDasharray="2.6 2" fill="none" />
    </Svg>
    <TextVelmora font="VelmoraSansHeadBold" size={20} lineHeight={24} color={APP_COLORS.WHITE}>
      Velmora Carvesta
    </TextVelmora>
  </View>
);

const ROAD = 'M22.5 10.6A9 9 0 1 0 22.5 21.4';

const styles = StyleSheet.create({
  logo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleHorizontal(8),
  },
});
