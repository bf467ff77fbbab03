/*
 * Draws a small card as an SVG, with the sign of its payment system as a white line on a grey
 * rectangle.
 */
import Svg, { Path, Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';

/**
 * The paths use the units of the 40 by 26 viewBox and are stroked, not filled: `visa` runs from
 * (14, 9) down to (19, 17) and up to (26, 8). A new sign has to stay within that box, with room
 * for half the stroke width.
 */
const SIGNS = {
  visa: 'M14 9L19 17L26 8',
  visaElectron: 'M12 9L17 17L24 8M26 17H28',
  unionPay: 'M15 18L17 8M20 18L22 8M25 18L27 8',
  maestro: 'M16 8A5 5 0 1 0 16 18A5 5 0 1 0 16 8M24 8A5 5 0 1 0 24 18A5 5 0 1 0 24 8M20 11V15',
  mastercard: 'M17 8A5 5 0 1 0 17 18A5 5 0 1 0 17 8M23 8A5 5 0 1 0 23 18A5 5 0 1 0 23 8',
  americanExpress: 'M14 18L20 8L26 18M17 15H23',
  dinersClub: 'M20 7.5A5.5 5.5 0 1 0 20 18.5A5.5 5.5 0 1 0 20 7.5M20 8V18',
  jcb: 'M15 8V16M20 8V18M25 8V16',
  mir: 'M13 17V9L20 15L27 9V17',
};

/**
 * Taken from the table, so a system cannot be named without having a path to draw.
 */
export type PaymentSystem = keyof typeof SIGNS;

/** Without a known payment system it is a plain card. */
export const PaymentSystemMark = ({ system }: { system?: PaymentSystem }) => (
  <Svg width={scaleHorizontal(40)} height={scaleHorizontal(26)} viewBox="0 0 40 26">
    <Rect width={40} height={26} rx={4} fill={APP_COLORS.VERY_LIGHT_GRAY} />
    {system && (
      <Path
        d={SIGNS[system]}
        fill="none"
        stroke={APP_COLORS.WHITE}
        strokeWidth={2.4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    )}
  </Svg>
);
