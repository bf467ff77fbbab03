import Svg, { Path, Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { scaleHorizontal } from '@packages/scaling';

/** The prize of the New Year game, 24 wide. */
export const PromotionBox = () => (
  <Svg width={scaleHorizontal(24)} height={scaleHorizontal(28)} viewBox="0 0 24 28">
    <Path
      d="M12 8C9 8 4.5 7 4.5 4.2C4.5 1.6 8 .9 9.8 3.2C10.8 4.5 11.6 6.2 12 8C12.4 6.2 13.2 4.5 14.2 3.2C16 .9 19.5 1.6 19.5 4.2C19.5 7 15 8 12 8Z"
      fill="none"
      stroke={APP_COLORS.ORANGE_LIGHT}
      strokeWidth={1.8}
    />
    <Rect x={1.5} y={13} width={21} height={14} rx={1} fill={APP_COLORS.VELMORA_BLUE} />
    <Rect x={0} y={8} width={24} height={6} rx={1} fill={APP_COLORS.VELMORA_BLUE_2} />
    <Rect x={10} y={8} width={4} height={19} fill={APP_COLORS.ORANGE_LIGHT} />
  </Svg>
);
