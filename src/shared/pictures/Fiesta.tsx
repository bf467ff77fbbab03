/*
 * Draws the picture in a box of 240 by 240, from the back to the front: a pale disc, the cone's
 * shadow, the cone, then streamers, confetti and dots. What comes later in the markup covers what
 * came before. The loose pieces come from tables further down, which may stand there because they
 * are read only on rendering, when the module has loaded.
 */
import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

/** A party popper that has just gone off. Fills the square it stands in. */
export const Fiesta = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="translate(115 131) rotate(40)">
      <Path d={CONE} fill={DARK_BLUE} opacity={0.1} />
    </G>
    <G transform="translate(112 126) rotate(40)">
      <Path d={CONE} fill={BLUE} />
      <Path d="M12 12C24 10 38 6 38 0L7 90Q4 95 0 95Z" fill="#0092B8" />
      <Path d="M-28 24Q0 36 28 24L22 40Q0 50 -22 40Z" fill={WHITE} />
      <Path d="M-16 56Q0 64 16 56L11 70Q0 75 -11 70Z" fill={WHITE} />
      <Ellipse rx={38} ry={13} fill="#7FD4E8" />
      <Ellipse rx={32} ry={9} fill={DARK_BLUE} />
    </G>
    {streamers.map(({ path, color }) => (
      <Path key={path} d={path} stroke={color} strokeWidth={6} strokeLinecap="round" fill="none" />
    ))}
    {confetti.map(([x, y, turn, color]) => (
      <Rect
        key={x}
        x={-6}
        y={-4}
        width={12}
        height={8}
        rx={2}
        fill={color}
        transform={`translate(${x} ${y}) rotate(${turn})`}
      />
    ))}
    {dots.map(([x, y, color]) => (
      <Circle key={x} cx={x} cy={y} r={5} fill={color} />
    ))}
  </Svg>
);

const WHITE = '#FFFFFF';
const BLUE = '#00AAD2';
const DARK_BLUE = '#002C5F';
const WARM = '#F7B546';

/**
 * The middle of the cone's mouth is at 0,0 and its tip at 0,95, so it turns about its mouth.
 * Turned by 40 degrees and moved to 112,126, the tip lands near 51,199, at the lower left.
 */
const CONE = 'M-38 0C-38 6 -20 13 0 13C20 13 38 6 38 0L7 90Q0 100 -7 90Z';

const streamers = [
  { path: 'M108 116C98 98 116 88 106 72C98 58 110 50 104 38', color: DARK_BLUE },
  { path: 'M118 118C126 96 142 102 146 84C150 68 166 72 168 54', color: WARM },
  { path: 'M124 128C142 120 150 134 166 126C180 118 186 132 200 124', color: BLUE },
];

/**
 * A piece is drawn around 0,0, so x and y are its centre and it turns on the spot, in degrees. As
 * x is also the React key, it must differ within the table.
 */
const confetti: [x: number, y: number, turn: number, color: string][] = [
  [78, 76, -30, WARM],
  [134, 56, 20, BLUE],
  [186, 84, 40, DARK_BLUE],
  [160, 152, -15, WARM],
  [66, 108, 60, BLUE],
];

const dots: [x: number, y: number, color: string][] = [
  [124, 34, WARM],
  [84, 50, WHITE],
  [152, 108, WHITE],
  [190, 150, BLUE],
  [206, 100, WARM],
];
