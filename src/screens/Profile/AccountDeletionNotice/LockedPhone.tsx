/*
 * Draws the picture from plain shapes in a view box of 240 by 240. Later shapes cover earlier
 * ones: first the pale circle, then the phone, then the padlock. The phone and the padlock share
 * one group, turned 7 degrees counter-clockwise about the centre. Each shadow is the same shape as
 * its object, shifted a little, at a tenth of the opacity and painted before it.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A phone behind a padlock. Fills the square it stands in. */
export const LockedPhone = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(-7 120 120)">
      <Rect x={77} y={43} width={88} height={164} rx={14} fill={DARK_BLUE} opacity={0.1} />
      <Rect x={74} y={38} width={88} height={164} rx={14} fill={DARK_BLUE} />
      <Rect x={80} y={44} width={76} height={152} rx={9} fill="#FFFFFF" />
      <Rect x={104} y={48} width={28} height={5} rx={2.5} fill={DARK_BLUE} />
      <Circle cx={99} cy={74} r={10} fill="#D7F5FC" />
      <Rect x={115} y={67} width={32} height={5} rx={2.5} fill="#C2EAF2" />
      <Rect x={115} y={77} width={22} height={5} rx={2.5} fill="#C2EAF2" />
      <Rect x={89} y={178} width={58} height={10} rx={3} fill="#D7F5FC" />
      <Path
        d={SHACKLE}
        transform="translate(3 5)"
        stroke={DARK_BLUE}
        strokeWidth={9}
        opacity={0.1}
        fill="none"
      />
      <Path d={SHACKLE} stroke="#00AAD2" strokeWidth={9} fill="none" />
      <Rect x={90} y={122} width={62} height={48} rx={8} fill={DARK_BLUE} opacity={0.1} />
      <Rect x={87} y={117} width={62} height={48} rx={8} fill="#F7B546" />
      <Circle cx={118} cy={137} r={6} fill={DARK_BLUE} />
      <Path d="M118 139V149" stroke={DARK_BLUE} strokeWidth={5} strokeLinecap="round" />
    </G>
  </Svg>
);

/**
 * Read only when the component renders, after the module has run to its end, so it may stand below
 * its use.
 */
const DARK_BLUE = '#002C5F';

/**
 * Two uprights at x 101 and 135, joined on top by a half circle of radius 17. The ends at y 119
 * hide under the padlock's body, which starts at 117 and is painted later.
 */
const SHACKLE = 'M101 119V108A17 17 0 0 1 135 108V119';
