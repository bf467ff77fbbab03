import Svg, { Circle, G, Path } from 'react-native-svg';

import { Wheel } from './Wheel';

/** A wheel with a nail in its tire. Fills the square it stands in. */
export const FlatTire = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <Path d="M52 187H188Q178 199 120 199Q62 199 52 187Z" fill="#002C5F" opacity={0.1} />
    <G transform="translate(118 116) rotate(6)">
      <Wheel />
    </G>
    <Path d="M62 166H176Q190 168 184 178Q180 186 168 186H72Q58 186 54 178Q50 168 62 166Z" fill="#002C5F" />
    <G transform="translate(174 66) rotate(42)">
      <Path d="M-12 -22H12V-15H-12ZM-3 -15H3V22L0 30L-3 22Z" fill="#F7B546" />
    </G>
  </Svg>
);
