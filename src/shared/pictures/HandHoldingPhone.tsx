/*
 * Builds the picture in layers, in a box of 240 by 240: the palm, the phone over it, then the
 * fingers over the phone's right edge and the thumb over its left one. That order is what makes
 * the hand seem to close around the phone. The phone and the car on its screen are fragments
 * without an Svg of their own, so they take their coordinates from the group around them.
 */
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** A hand with a phone that shows the way to a car. Fills the square it stands in. */
export const HandHoldingPhone = () => (
  <Svg width="100%" height="100%" viewBox="0 0 240 240">
    <Circle cx={120} cy={116} r={100} fill="#E9FBFF" />
    <Path d="M84 196C88 204 92 208 94 214H166C172 204 176 196 176 184V128H84Z" fill={SKIN} />
    <Path d="M148 214C160 206 170 198 175 188C175 198 171 206 166 214Z" fill={SHADE} />
    <G transform="rotate(-5 123 111)">
      <PhoneWithMap />
    </G>
    {fingers.map(({ y, width }) => (
      <G key={y}>
        <Rect x={153} y={y + 5} width={24} height={18} rx={9} fill={DARK_BLUE} opacity={0.1} />
        <Rect x={156} y={y} width={width} height={18} rx={9} fill={SHADE} />
        <Rect x={156} y={y} width={width} height={14} rx={7} fill={SKIN} />
      </G>
    ))}
    <Path d={THUMB_SHADOW} fill={DARK_BLUE} opacity={0.1} />
    <Path d={THUMB} fill={SKIN} />
    <Path d="M75 117C78 110 81 107 86 107C90 107 91 110 90 114C89 119 82 121 75 117Z" fill="#F8C6A9" />
    <Rect x={84} y={211} width={90} height={10} fill="#C2EAF2" />
    <Path d="M86 220H172L178 240H80Z" fill={DARK_BLUE} />
  </Svg>
);

/**
 * For the parts in the light. `SHADE` lies beneath or beside it and shows as a darker rim.
 */
const SKIN = '#F2B08C';
const SHADE = '#DE9471';
const BLUE = '#00AAD2';
const DARK_BLUE = '#002C5F';

/**
 * Drawn after the phone and after its own shadow, so it covers both.
 */
const THUMB =
  'M85 104C79 104 76 109 73 115C65 128 59 142 59 157C59 174 67 188 78 188C90 188 99 174 99 161C99 151 89 147 90 131C90 122 93 119 93 112C93 107 90 104 85 104Z';

/**
 * Only the strip that shows beside the thumb, not a moved copy of it. It runs down the thumb's
 * right edge and comes back 3 to the right and 5 lower: 99,161 on the thumb becomes 102,166 here.
 * A change to the edge of `THUMB` has to be repeated here, or a gap opens between them.
 */
const THUMB_SHADOW =
  'M93 112C93 119 90 122 90 131C89 147 99 151 99 161C99 170 95 179 88 184C97 183 102 175 102 166C102 156 92 152 93 136C93 127 96 124 96 117Z';

/**
 * From the top down, y being the upper edge and also the React key. A finger is 18 high and the
 * next begins 21 lower, which leaves 3 between them. The skin covers the upper 14, so 4 of the
 * shade remain below. The shadow starts 3 further left and 5 lower, and so falls on the phone.
 */
const fingers = [
  { y: 104, width: 30 },
  { y: 125, width: 34 },
  { y: 146, width: 33 },
  { y: 167, width: 26 },
];

/**
 * The body is 88 by 172 from 79,25, so its middle is 123,111, the point about which the picture
 * tilts it. The dark frame comes near the end because its stroke, 6 wide, has to cover the ends of
 * the roads: on the left it reaches from 76 to 82, and one road ends at 81. The car is measured
 * upwards, hence the negative scale: its roof at 149.5 lands at 164 - 149.5 × 0.146, about 142.
 */
const PhoneWithMap = () => (
  <>
    <Rect x={79} y={25} width={88} height={172} rx={12} fill="#FFFFFF" />
    <Rect x={79} y={25} width={88} height={96} fill="#F4F1EC" />
    <Path
      d="M82 108C96 110 106 104 116 96C128 86 142 82 164 92"
      stroke="#D5F2FF"
      strokeWidth={7}
      fill="none"
    />
    <Path d="M112 110C116 104 126 104 127 109C128 114 118 118 112 110Z" fill="#CDE9B5" />
    <Path
      d="M120 72L112 28M120 72L146 28M120 72L165 50M120 72L165 88M120 72L142 119M120 72L106 119M120 72L81 98M120 72L81 56M120 72L92 28"
      stroke="#FFFFFF"
      strokeWidth={1.6}
    />
    <Path
      d="M82 74C88 58 92 46 100 30M160 32C164 46 165 60 165 72M84 117C96 108 98 104 108 118M150 118C156 108 160 102 165 98M96 60C104 50 134 48 146 58M98 88C108 100 134 100 146 86"
      stroke="#FFFFFF"
      strokeWidth={0.9}
      fill="none"
    />
    <Path d={RING} stroke="#FFD9A8" strokeWidth={4.4} fill="none" />
    <Path d={RING} stroke="#FFEDD5" strokeWidth={3.2} fill="none" />
    <Path
      d="M98 107C104 96 116 96 121 84C127 70 142 68 147 48"
      stroke={BLUE}
      strokeWidth={3}
      strokeLinecap="round"
      fill="none"
    />
    <Circle cx={98} cy={107} r={4} fill="#FFFFFF" stroke={BLUE} strokeWidth={2.2} />
    <Path d="M147 50C144 45 139.5 42 139.5 36.5a7.5 7.5 0 0 1 15 0C154.5 42 150 45 147 50Z" fill="#E42E0D" />
    <Circle cx={147} cy={36.5} r={2.8} fill="#FFFFFF" />
    <G transform="translate(102 164) scale(.146 -.146)">
      <Hatchback />
    </G>
    <Rect x={92} y={174} width={64} height={13} rx={2} fill={BLUE} />
    <Rect x={110} y={179} width={28} height={3} rx={1.5} fill="#FFFFFF" />
    <Rect x={79} y={25} width={88} height={172} rx={12} stroke="#0B2447" strokeWidth={6} fill="none" />
    <Rect x={110} y={32} width={26} height={5} rx={2.5} fill="#0B2447" />
  </>
);

/**
 * Stroked twice, 4.4 wide and then 3.2 in a lighter colour, which leaves a rim of 0.6 on either
 * side. Both strokes need the same path for the rim to stay even.
 */
const RING =
  'M120 48C134 46 142 52 147 62C153 74 150 84 140 90C128 97 112 98 103 91C94 84 95 72 99 61C103 51 110 49 120 48Z';

/** Seen from the side, in centimetres of a real car: x from the rear axle, y upwards. */
const Hatchback = () => (
  <>
    <Defs>
      <LinearGradient id="hatchbackPaint" x1={0} y1={1} x2={0} y2={0}>
        <Stop offset={0} stopColor="#9BE0F0" />
        <Stop offset={0.4} stopColor="#1FB6DA" />
        <Stop offset={1} stopColor="#007A9C" />
      </LinearGradient>
    </Defs>
    <Ellipse cx={130} cy={0} rx={215} ry={9} fill="#0A1420" opacity={0.18} />
    <Path
      d="M-46 24C-57 24 -62 28 -63 40C-64 48 -64 56 -62 64L-59 69C-60 82 -58 95 -54 106L-45 138C-20 144 26 149.5 70 149.5C98 149.5 124 146.5 147 138.5C171 128.5 196 116.5 221 105.5C253 104 285 100 308 92.5C323 87.5 329 80 332 68C335 54 335 40 332 28C330 22 324 19 312 18H-46Z"
      fill="url(#hatchbackPaint)"
    />
    <Path
      d="M203 103.5C184 113 164 122.5 143 131.5C120 139.5 98 142 70 142C44 142 22 140 4 137C0 136 -2 135 -3 133L-14 116C-15 114 -14 112.5 -11 112C10 109 44 106.5 84 105C132 103.5 171 103 200 102.5Z"
      fill="#1D2933"
    />
    <Path d="M76 142V20M-62 66H-30" stroke="#007A9C" strokeWidth={4} />
    <Path d="M334 66C320 70 304 76 290 88C304 88 320 86 332 82Z" fill="#E4F4FB" />
    {[0, 255].map((x) => (
      <G key={x}>
        <Circle cx={x} cy={32} r={36} fill="#15181B" />
        <Circle cx={x} cy={32} r={22} fill="#D5DADD" />
        <Circle cx={x} cy={32} r={7} fill="#39424A" />
      </G>
    ))}
  </>
);
