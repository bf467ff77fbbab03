import Svg, { Circle, ClipPath, Defs, G, Path, Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';

/** A driving licence with a portrait. Fills the square it stands in. */
export const PersonalDocument = () => (
  <Svg width="100%" height="100%" viewBox="0 0 96 96">
    <Defs>
      <ClipPath id="portrait">
        <Rect x={19} y={41} width={22} height={27} rx={3} />
      </ClipPath>
    </Defs>
    <G transform="rotate(-7 48 50)">
      <Rect x={14} y={28} width={74} height={52} rx={6} fill={APP_COLORS.DARK_BLUE} opacity={0.1} />
      <Rect x={11} y={23} width={74} height={52} rx={6} fill={APP_COLORS.WHITE} />
      <Path d="M11 36V29A6 6 0 0 1 17 23H79A6 6 0 0 1 85 29V36Z" fill={APP_COLORS.VELMORA_BLUE} />
      <Rect x={19} y={27.5} width={28} height={4} rx={2} fill={APP_COLORS.WHITE} />
      <G clipPath="url(#portrait)">
        <Rect x={19} y={41} width={22} height={27} fill={APP_COLORS.SMOKE_LIGHT} />
        <Path d="M20 70C20 62 24 60 30 60C36 60 40 62 40 70Z" fill={APP_COLORS.DARK_BLUE} />
        <Path d="M27 56H33V61A3 3 0 0 1 27 61Z" fill="#DE9471" />
        <Circle cx={30} cy={52} r={6} fill="#F2B08C" />
        <Path
          d="M23.5 52C23 46 26 44 30 44C34 44 37 46 36.5 52C35 49 33 48.5 30 48.5C27 48.5 25 49 23.5 52Z"
          fill={APP_COLORS.DARK_BLUE}
        />
      </G>
      <Rect x={47} y={42} width={30} height={4} rx={2} fill={APP_COLORS.DARK_BLUE} />
      <Rect x={47} y={50} width={24} height={3} rx={1.5} fill={APP_COLORS.MIDDLE_GRAY} />
      <Rect x={47} y={57} width={28} height={3} rx={1.5} fill={APP_COLORS.MIDDLE_GRAY} />
      <Rect x={47} y={64} width={18} height={3} rx={1.5} fill={APP_COLORS.MIDDLE_GRAY} />
    </G>
  </Svg>
);
