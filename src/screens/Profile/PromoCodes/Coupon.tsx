import Svg, { Circle, G, Path } from 'react-native-svg';

/** A coupon for a discount. Fills the square it stands in. */
export const Coupon = () => (
  <Svg width="100%" height="100%" viewBox="0 0 105 105">
    <G transform="rotate(-8 52 52)">
      <Path d={SHEET} transform="translate(3 5)" fill={DARK_BLUE} opacity={0.1} />
      <Path d={SHEET} fill="#00AAD2" />
      <Path d={STUB} fill={DARK_BLUE} />
      <Path d="M35 32V73" stroke="#FFFFFF" strokeWidth={2.4} strokeDasharray="4 4" />
      <Path d="M58 64L76 41" stroke="#FFFFFF" strokeWidth={5} strokeLinecap="round" />
      <Circle cx={58} cy={44} r={5.5} stroke="#FFFFFF" strokeWidth={4.4} fill="none" />
      <Circle cx={76} cy={61} r={5.5} stroke="#FFFFFF" strokeWidth={4.4} fill="none" />
      <Circle cx={21} cy={52.5} r={5} fill="#F7B546" />
    </G>
  </Svg>
);

const DARK_BLUE = '#002C5F';

/** Both are notched where the stub is torn off. */
const SHEET =
  'M12 26H29A6 6 0 0 0 41 26H93A6 6 0 0 1 99 32V73A6 6 0 0 1 93 79H41A6 6 0 0 0 29 79H12A6 6 0 0 1 6 73V32A6 6 0 0 1 12 26Z';
const STUB = 'M12 26H29A6 6 0 0 0 35 32V73A6 6 0 0 0 29 79H12A6 6 0 0 1 6 73V32A6 6 0 0 1 12 26Z';
