import Svg, { Rect } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { RoadMark } from '@/shared/pictures/RoadMark';

/** The application's icon. */
export const AppLogo = () => (
  <Svg width="100%" height="100%" viewBox="0 0 32 32">
    <Rect width={32} height={32} rx={8} fill={APP_COLORS.VELMORA_BLUE} />
    <RoadMark />
  </Svg>
);
