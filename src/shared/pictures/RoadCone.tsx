/*
 * Draws a striped cone on its base, in front of a pale disc. Cone, base and both shadows lean
 * together in one group; a shadow is the same shape, 3 to the right and 5 lower.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** There is no way through. Fills the square it stands in. */
export const RoadCone = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(7 120 130)">
      <Path d={CONE} transform="translate(3 5)" fill={DARK_BLUE} opacity={0.1} />
      <Rect x={63} y={173} width={120} height={16} rx={6} fill={DARK_BLUE} opacity={0.1} />
      <Path d={CONE} fill="#F7B546" />
      <Path d="M103.3 88H136.7L143.1 114H96.9Z" fill="#FFFFFF" />
      <Path d="M91 138H149L153.7 157H86.3Z" fill="#FFFFFF" />
      {/* Its side in the shade. */}
      <Path d="M121 52H123C126 52 128 53.5 129 57L157 170H137Z" fill={DARK_BLUE} opacity={0.1} />
      <Rect x={60} y={168} width={120} height={16} rx={6} fill="#00AAD2" />
    </G>
  </Svg>
);

/**
 * The white bands are cut to these sides: at height 88 the left one is at 103.3, where the upper
 * band begins. Other sides need other bands.
 */
const CONE = 'M83 170L111 57C112 53.5 114 52 117 52H123C126 52 128 53.5 129 57L157 170Z';
const DARK_BLUE = '#002C5F';
