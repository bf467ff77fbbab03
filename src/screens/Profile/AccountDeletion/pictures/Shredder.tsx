/*
 * Draws a page going into a shredder and coming out in strips, on a 240 by 240 canvas that scales
 * to its container. Page and strips come before the machine's body, which therefore hides where
 * they meet.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

/** A shredder takes in a page with the customer's data. Fills the square it stands in. */
export const Shredder = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(-7 120 120)">
      <Rect x={75} y={55} width={96} height={86} rx={6} fill={DARK_BLUE} opacity={0.1} />
      <Rect x={72} y={50} width={96} height={86} rx={6} fill="#FFFFFF" />
      <Path d="M78 50H162A6 6 0 0 1 168 56V66H72V56A6 6 0 0 1 78 50Z" fill="#00AAD2" />
      <Circle cx={92} cy={89} r={10} fill="#D7F5FC" />
      <Circle cx={92} cy={86} r={4} fill="#F2B08C" />
      <Path d="M84.5 95.5A8 8 0 0 1 99.5 95.5A10 10 0 0 1 84.5 95.5Z" fill="#DE9471" />
      <Rect x={112} y={80} width={44} height={6} rx={3} fill={DARK_BLUE} />
      <Rect x={112} y={93} width={32} height={5} rx={2.5} fill="#C2EAF2" />
      <Rect x={84} y={107} width={72} height={5} rx={2.5} fill="#C2EAF2" />
      {strips.map(({ x, end, color }) => (
        <Rect key={x} x={x} y={140} width={8} height={end - 140} rx={2} fill={color} />
      ))}
      <Rect x={61} y={121} width={124} height={32} rx={8} fill={DARK_BLUE} opacity={0.1} />
      <Rect x={58} y={116} width={124} height={32} rx={8} fill={DARK_BLUE} />
      <Rect x={68} y={121} width={104} height={4} rx={2} fill="#0B1F3D" />
      <Circle cx={168} cy={136} r={5} fill="#F7B546" />
    </G>
  </Svg>
);

/**
 * Read only on rendering, when the whole module has been evaluated, so it may stand below the
 * component.
 */
const DARK_BLUE = '#002C5F';

/**
 * `end` is the lower edge, not the height: strips start at y = 140, so an end of 176 gives a
 * height of 36. The body reaches down to 148 and covers the first 8. `x` is also the React key and
 * must stay unique; steps of 14 leave gaps of 6 between strips 8 wide.
 */
const strips = [
  { x: 78, end: 176, color: '#FFFFFF' },
  { x: 92, end: 188, color: '#7FD4E8' },
  { x: 106, end: 172, color: '#FFFFFF' },
  { x: 120, end: 184, color: '#C2EAF2' },
  { x: 134, end: 192, color: '#7FD4E8' },
  { x: 148, end: 174, color: '#FFFFFF' },
];
