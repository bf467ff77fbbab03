/*
 * Draws the road mark, shrunk to 0.6 of its size, on a rounded blue plate of 40 by 20 units, set
 * one scaled unit lower by the padding.
 */
import { View } from 'react-native';
import Svg, { G, Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { RoadMark } from '@/shared/pictures/RoadMark';
import { scaleHorizontal } from '@packages/scaling';

export const AppMark = () => (
  <View style={{ paddingTop: scaleHorizontal(1) }}>
    <Svg width={scaleHorizontal(40)} height={scaleHorizontal(20)} viewBox="0 0 40 20">
      <Rect width={40} height={20} rx={5} fill={APP_COLORS.VELMORA_BLUE} />
      <G transform="translate(10.4 .4) scale(.6)">
        <RoadMark />
      </G>
    </Svg>
  </View>
);
