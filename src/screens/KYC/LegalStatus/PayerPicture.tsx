/*
 * Draws one of two pictures on a 160 by 130 canvas that stretches to its container. The value of
 * `of` picks both the ground's colour and the drawing above it. Later shapes cover earlier ones,
 * so the order of elements is the order of layers.
 */
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';

/** A bank card or an office: who pays. Its ground runs out of the lower right corner. */
export const PayerPicture = ({ of }: { of: 'person' | 'company' }) => (
  <Svg width="100%" height="100%" viewBox="0 0 160 130">
    <Circle cx={112} cy={96} r={84} fill={of === 'person' ? APP_COLORS.SMOKE_LIGHT : APP_COLORS.BEIGE} />
    {of === 'person' ? <BankCard /> : <Office />}
  </Svg>
);

/**
 * The shadow is the card's own outline moved by 3 and 5, and comes first to lie beneath it. The
 * strip can be a plain rectangle: it starts at 55, below the corners that end at 44 + 8 = 52.
 */
const BankCard = () => (
  <G transform="rotate(-8 100 76)">
    <Rect x={49} y={49} width={104} height={66} rx={8} fill={APP_COLORS.DARK_BLUE} opacity={0.1} />
    <Rect x={46} y={44} width={104} height={66} rx={8} fill={APP_COLORS.VELMORA_BLUE} />
    <Rect x={46} y={55} width={104} height={12} fill={APP_COLORS.DARK_BLUE} />
    <Rect x={56} y={78} width={18} height={13} rx={3} fill={APP_COLORS.ORANGE_LIGHT} />
    {[82, 96, 110, 124].map((x) => (
      <Rect key={x} x={x} y={82} width={10} height={4} rx={2} fill={APP_COLORS.WHITE} />
    ))}
    <Rect x={56} y={98} width={44} height={4} rx={2} fill={APP_COLORS.VELMORA_BLUE_LIGHT} />
  </G>
);

/**
 * The shadow is a single path because two translucent shapes would darken where they overlap. The
 * white block hides the wing's edge from 102 to 106, so it has to follow the wing.
 */
const Office = () => (
  <>
    <Path d="M59 123V43H113V68H145V123Z" fill={APP_COLORS.DARK_BLUE} opacity={0.1} />
    <Rect x={102} y={62} width={40} height={56} fill={APP_COLORS.VELMORA_BLUE} />
    <Rect x={56} y={34} width={50} height={84} fill={APP_COLORS.WHITE} />
    <Rect x={52} y={30} width={58} height={7} rx={2} fill={APP_COLORS.DARK_BLUE} />
    {[46, 62, 78].map((y) =>
      [64, 77, 90].map((x) => (
        <Rect
          key={`${x} ${y}`}
          x={x}
          y={y}
          width={8}
          height={9}
          rx={1}
          fill={x === 77 && y === 62 ? APP_COLORS.ORANGE_LIGHT : APP_COLORS.VELMORA_BLUE_LIGHT}
        />
      )),
    )}
    {[74, 90].map((y) =>
      [112, 126].map((x) => (
        <Rect key={`${x} ${y}`} x={x} y={y} width={8} height={9} rx={1} fill={APP_COLORS.WHITE} />
      )),
    )}
    <Rect x={73} y={96} width={16} height={22} rx={1} fill={APP_COLORS.DARK_BLUE} />
    <Rect x={44} y={118} width={108} height={5} rx={2.5} fill={APP_COLORS.DARK_BLUE} />
  </>
);
