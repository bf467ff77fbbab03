/*
 * Draws the mark and the name side by side, centred, in white for the coloured head of the menu.
 * The view box shows the 24 by 24 part of the drawing that begins at (3, 4).
 */
import { StyleSheet, View } from 'react-native';
import Svg from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { RoadMark } from '@/shared/pictures/RoadMark';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

/** The application's mark and name. */
export const MenuLogo = () => (
  <View style={styles.logo}>
    <Svg width={scaleHorizontal(24)} height={scaleHorizontal(24)} viewBox="3 4 24 24">
      <RoadMark />
    </Svg>
    <TextVelmora look="blockTitle" color={APP_COLORS.WHITE}>
      Velmora Carvesta
    </TextVelmora>
  </View>
);

/**
 * No padding here: the head around it sets the space above and below.
 */
const styles = StyleSheet.create({
  logo: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleHorizontal(8),
  },
});
