import { Path } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';

/** The application's mark, a road that turns into the letter C, for a picture of 32 by 32. */
export const RoadMark = () => (
  <>
    <Path d={ROAD} stroke={APP_COLORS.WHITE} strokeWidth={5.4} fill="none" />
    <Path d={ROAD} stroke={APP_COLORS.VELMORA_BLUE} strokeWidth={0.9} strokeDasharray="2.6 2" fill="none" />
  </>
);

const ROAD = 'M22.5 10.6A9 9 0 1 0 22.5 21.4';
