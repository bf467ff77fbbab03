import Svg, { Circle, Ellipse, Path } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';

type MapPinProps = {
  /** White, beside a blue one that is chosen. */
  isPale?: boolean;
};

/** Its tip stands on the middle of the lower edge. Fills the box it stands in. */
export const MapPin = ({ isPale = false }: MapPinProps) => (
  <Svg width="100%" height="100%" viewBox="0 0 30 40">
    <Ellipse cx={15} cy={38} rx={6.5} ry={2} fillOpacity={0.22} />
    <Path
      d="M15 37.5C12.4 32.6 2 26.2 2 15a13 13 0 0 1 26 0C28 26.2 17.6 32.6 15 37.5Z"
      fill={isPale ? APP_COLORS.WHITE : APP_COLORS.VELMORA_BLUE}
      stroke={isPale ? APP_COLORS.VELMORA_BLUE : APP_COLORS.WHITE}
      strokeWidth={1.5}
    />
    <Circle cx={15} cy={15} r={5} fill={isPale ? APP_COLORS.VELMORA_BLUE : APP_COLORS.WHITE} />
  </Svg>
);
