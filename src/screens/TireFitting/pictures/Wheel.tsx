/*
 * Draws a wheel from back to front, centred on the origin so that callers can place and turn it
 * with the transform of a `G`. The grooves come first: the tire of radius 62 covers them up to
 * their outer 4 units.
 */
import { Circle, Path, Rect } from 'react-native-svg';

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
    <Circle r={5} fill="#FFFFFF" />
  </>
);

/**
 * Twenty grooves 18 degrees apart fill the circle: 0, 18 and so on up to 342.
 */
const grooves = Array.from({ length: 20 }, (_, place) => place * 18);
