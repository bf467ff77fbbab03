/*
 * Draws a gift box in an 80 by 80 space, tilted 7 degrees anticlockwise about the point 40, 44.
 * Later shapes cover earlier ones, so the order matters: the shadow, the box and its ribbon, the
 * lid, the loops of the bow, and the knot last to hide where they meet.
 */
import Svg, { G, Path, Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';

/** Fills the square it stands in. */
export const GiftBox = () => (
  <Svg width="100%" height="100%" viewBox="0 0 80 80">
    <G transform="rotate(-7 40 44)">
      <Path d="M19 37H67V69A4 4 0 0 1 63 73H23A4 4 0 0 1 19 69Z" fill={SHADOW} opacity={0.25} />
      <Path d="M16 34H64V64A4 4 0 0 1 60 68H20A4 4 0 0 1 16 64Z" fill={APP_COLORS.VELMORA_BLUE} />
      <Rect x={35} y={34} width={10} height={34} fill={RIBBON} />
      <Path d="M16 34H64V39H16Z" fill={SHADOW} opacity={0.18} />
      <Rect x={12} y={24} width={56} height={12} rx={3} fill={APP_COLORS.WHITE} />
      <Rect x={35} y={24} width={10} height={12} fill={RIBBON} />
      <Path d="M40 24C30 24 21 21 21 15C21 9 27 7 32 11C36 14 39 19 40 24Z" fill={RIBBON} />
      <Path d="M40 24C50 24 59 21 59 15C59 9 53 7 48 11C44 14 41 19 40 24Z" fill={RIBBON} />
      <Path d="M40 24C34 22 27 19 27 15.5C27 13 30 13 33 15.5C36 18 39 21 40 24Z" fill={FOLD} />
      <Path d="M40 24C46 22 53 19 53 15.5C53 13 50 13 47 15.5C44 18 41 21 40 24Z" fill={FOLD} />
      <Rect x={36} y={19} width={8} height={7} rx={3} fill={RIBBON} />
    </G>
  </Svg>
);

const RIBBON = APP_COLORS.ORANGE_LIGHT;
const FOLD = '#D68F2A';
/**
 * Besides the shadow behind the box, it darkens a strip from 34 to 39; the lid reaches 36, so 3
 * units show.
 */
const SHADOW = '#001633';
