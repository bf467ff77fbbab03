/*
 * Draws a slightly tilted receipt with a green tick over its lower right corner, in units of a 61
 * by 64 view box.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A receipt that is settled: nothing is due. Fills the box it stands in. */
export const PaidReceipt = () => (
  <Svg width="100%" height="100%" viewBox="0 0 61 64">
    <G transform="rotate(-6 27 31)">
      <Path d="M8 4H44V58L39.5 55L35 58L30.5 55L26 58L21.5 55L17 58L12.5 55L8 58Z" fill="#D6F6FD" />
      <Rect x={8} y={3} width={36} height={4} fill="#00AAD2" />
      {LINES.map(({ y, width }) => (
        <Rect key={y} x={14} y={y} width={width} height={2.4} rx={1.2} fill="#8DB4D6" />
      ))}
      <Rect x={28} y={41} width={11} height={4} rx={1} fill="#002C5F" />
    </G>
    <Circle cx={47} cy={51} r={10} fill="#43A987" />
    <Path
      d="M42.5 51L46 54.5L52 48"
      fill="none"
      stroke="#FFFFFF"
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);

/**
 * The y values serve as React keys and must differ. The last line ends at x = 14 + 9 = 23, which
 * leaves room for the dark box starting at 28.
 */
const LINES = [
  { y: 14, width: 24 },
  { y: 21, width: 18 },
  { y: 28, width: 24 },
  { y: 42, width: 9 },
];
