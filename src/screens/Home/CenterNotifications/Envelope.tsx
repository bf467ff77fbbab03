import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** Fills the box it stands in. */
export const Envelope = () => (
  <Svg width="100%" height="100%" viewBox="0 0 96 96">
    <G transform="rotate(-7 48 48)">
      <Rect x={9} y={25} width={84} height={56} rx={7} fill="#002C5F" fillOpacity={0.1} />
      <Rect x={6} y={20} width={84} height={56} rx={7} fill="#C2EAF2" />
      <Path d="M8.5 74L42 44.5Q48 39.5 54 44.5L87.5 74Q86 76 83 76H13Q10 76 8.5 74Z" fill="#E9FBFF" />
      <Path d="M8 22.5Q10 20 13 20H83Q86 20 88 22.5L54 53Q48 58 42 53Z" fill="#00AAD2" />
      <Circle cx={48} cy={50} r={8} fill="#F7B546" />
    </G>
  </Svg>
);
