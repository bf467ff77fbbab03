/*
 * Draws a tilted phone on a pale disc, with a handset on its screen and two ringing waves beside
 * it. Shapes are painted in the order they are written, so the shadow has to come before the body
 * and the body before the screen. The phone's parts share one rotated group, while the waves stand
 * outside it and keep their own angle. The disc is centred at 120 with a radius of 100, so it
 * spans 20 to 220 and exactly fills the view box.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A phone that is calling. Fills the square it stands in. */
export const SupportPhone = () => (
  <Svg width="100%" height="100%" viewBox="20 20 200 200">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(-7 120 120)">
      <Rect x={81} y={45} width={84} height={160} rx={14} fill={DARK_BLUE} opacity={0.1} />
      <Rect x={78} y={40} width={84} height={160} rx={14} fill={DARK_BLUE} />
      <Rect x={84} y={46} width={72} height={148} rx={9} fill="#FFFFFF" />
      <Rect x={106} y={50} width={28} height={5} rx={2.5} fill={DARK_BLUE} />
      <Circle cx={120} cy={96} r={25} fill="#D7F5FC" />
      <G transform="translate(102 78) scale(1.5)">
        <Path d={HANDSET} fill={BLUE} />
      </G>
      <Rect x={98} y={132} width={44} height={6} rx={3} fill="#C2EAF2" />
      <Rect x={106} y={143} width={28} height={5} rx={2.5} fill="#C2EAF2" />
      <Circle cx={120} cy={172} r={12} fill="#F7B546" />
    </G>
    <Path d={WAVES} stroke={BLUE} strokeWidth={5} strokeLinecap="round" fill="none" />
  </Svg>
);

/**
 * The colours and paths stand below the component, which works because it reads them when it
 * renders, after the module has loaded.
 */
const DARK_BLUE = '#002C5F';
const BLUE = '#00AAD2';

/**
 * Drawn on a grid of 24 units, with its middle at 12. Scaled by 1.5 and moved by (102, 78), that
 * middle lands at 12 × 1.5 + 102 = 120 and 12 × 1.5 + 78 = 96, the centre of the pale circle
 * behind it. A change of scale needs a new shift to keep it centred.
 */
const HANDSET =
  'M13.8 16.6a1 1 0 0 0 1.2-.3l.4-.5A2 2 0 0 1 17 15h3a2 2 0 0 1 2 2v3a2 2 0 0 1-2 2A18 18 0 0 1 2 4a2 2 0 0 1 2-2h3a2 2 0 0 1 2 2v3a2 2 0 0 1-.8 1.6l-.5.4a1 1 0 0 0-.3 1.2 14 14 0 0 0 6.4 6.4';

/**
 * Two separate curves in one path, the inner one first. They are open lines, so the path is drawn
 * with fill="none"; otherwise the area between each curve and its chord would be painted too.
 */
const WAVES = 'M176 70Q188 84 189 102M192 58Q206 78 207 102';
