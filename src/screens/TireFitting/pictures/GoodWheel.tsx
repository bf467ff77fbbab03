import Svg, { Circle, G, Path } from 'react-native-svg';

import { Wheel } from './Wheel';

/** A wheel with a good tire on it. Fills the square it stands in. */
export const GoodWheel = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <Circle cx={121} cy={121} r={64} fill="#002C5F" opacity={0.1} />
    <G transform="translate(118 116) rotate(-7)">
      <Wheel />
    </G>
    <Path d="M162 66L171 86L193 88L176 102L181 123L162 112L143 123L148 102L131 88L153 86Z" fill="#F7B546" />
  </Svg>
);
