/*
 * Draws a chequered flag on a pole as scalable vector graphics. One outline serves three times: as
 * the shadow, as the white cloth and as the clip that trims the coloured fields to its waves. The
 * constants stand below the component, which works because they are read at rendering, after the
 * module has loaded.
 */
import Svg, { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

/** The flag at the end of a way. Fills the square it stands in. */
export const FinishFlag = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Defs>
      <ClipPath id="finish-flag">
        <Path d={CLOTH} />
      </ClipPath>
    </Defs>
    <Circle cx={120} cy={120} r={100} fill="#E9FBFF" />
    <G transform="rotate(7 120 120)">
      <G transform="translate(3 5)" fill="#002C5F" opacity={0.1}>
        <Path d={CLOTH} />
        <Rect x={68} y={48} width={8} height={142} rx={4} />
      </G>
      <Path d={CLOTH} fill="#FFFFFF" />
      <G clipPath="url(#finish-flag)" fill="#00AAD2">
        {fields.map(([x, y]) => (
          <Rect key={`${x} ${y}`} x={x} y={y} width={26} height={24} />
        ))}
      </G>
      <Rect x={68} y={48} width={8} height={142} rx={4} fill="#002C5F" />
      <Circle cx={72} cy={46} r={8} fill="#F7B546" />
    </G>
  </Svg>
);

/**
 * Spans x from 76 to 180, exactly the four columns of 26 below.
 */
const CLOTH =
  'M76 58C98 46 112 50 128 58C146 67 160 68 180 58V130C160 140 146 139 128 130C112 122 98 118 76 130Z';

/** Every other field of four rows and columns. */
const fields = [0, 1, 2, 3].flatMap((row) =>
  [0, 1, 2, 3]
    .filter((column) => (row + column) % 2 === 0)
    .map((column) => [76 + column * 26, 46 + row * 24]),
);
