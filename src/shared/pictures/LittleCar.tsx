/*
 * Draws a car from flat shapes in a box of 61 by 64. The shadow stays level, while body, windows,
 * lamp and wheels share a group tilted by 4 degrees, which lifts the end with the lamp. A wheel's
 * x, 15 or 46, is also its React key.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

/** Fills the box it stands in. */
export const LittleCar = () => (
  <Svg width="100%" height="100%" viewBox="0 0 61 64">
    <Ellipse cx={31} cy={52} rx={27} ry={3} fill={DARK_BLUE} opacity={0.1} />
    <G transform="rotate(-4 30 36)">
      <Path
        d="M2 42V36Q2 32 7 31L14 29.5L21 20Q23 17 27 17H36Q39 17 41 19.5L48 29L54 31Q59 32.5 59 37V42Q59 45 56 45H5Q2 45 2 42Z"
        fill="#00AAD2"
      />
      <Path
        d="M18.5 29L24 21.5Q25 20.5 26.5 20.5H29.5V29ZM32.5 20.5H35.5Q37 20.5 38 21.5L43.5 29H32.5Z"
        fill="#D6F6FD"
      />
      <Rect x={54} y={34} width={5} height={3.5} rx={1.5} fill="#F7B546" />
      {[15, 46].map((x) => (
        <G key={x}>
          <Circle cx={x} cy={45} r={6.5} fill={DARK_BLUE} />
          <Circle cx={x} cy={45} r={2.5} fill="#FFFFFF" />
        </G>
      ))}
    </G>
  </Svg>
);

const DARK_BLUE = '#002C5F';
