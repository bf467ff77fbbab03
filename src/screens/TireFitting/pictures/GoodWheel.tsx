import Svg, { Circle, Ellipse, G, Path, Rect } from 'react-native-svg';

/** A wheel with a good tire on it. Fills the square it stands in. */
export const GoodWheel = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <Circle cx={121} cy={121} r={64} fill="#002C5F" opacity={0.1} />
    <G transform="translate(118 116) rotate(-7)">
      <Wheel />
    </G>
    <Path d="M162 66L171 86L193 88L176 102L181 123L162 112L143 123L148 102L131 88L153 86Z" fill="#F7B546" />
  </Svg>
);

/** Round the origin, 128 wide. */
export const Wheel = () => (
  <>
    {grooves.map((angle) => (
      <Rect
        key={angle}
        x={-4}
        y={-66}
        width={8}
        height={10}
        rx={2}
        fill="#002C5F"
        transform={`rotate(${angle})`}
      />
    ))}
    <Circle r={62} fill="#002C5F" />
    <Circle r={52} fill="none" stroke="#2F5688" strokeWidth={2} />
    <Circle r={41} fill="#FFFFFF" />
    <Circle r={36} fill="#D6F6FD" />
    {[0, 72, 144, 216, 288].map((angle) => (
      <Path key={angle} d="M-6 0L-9 -38H9L6 0Z" fill="#FFFFFF" transform={`rotate(${angle})`} />
    ))}
    <Circle r={12} fill="#00AAD2" />
    <Ellipse rx={5} ry={5} fill="#FFFFFF" />
  </>
);

const grooves = Array.from({ length: 20 }, (_, place) => place * 18);
