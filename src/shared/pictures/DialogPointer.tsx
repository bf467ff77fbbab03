import Svg, { Path } from 'react-native-svg';

import { APP_COLORS } from '@/base/look/APP_COLORS';

/** Makes a speech bubble of the card above it. Fills the box it stands in. */
export const DialogPointer = ({ color = APP_COLORS.WHITE }: { color?: string }) => (
  <Svg width="100%" height="100%" viewBox="0 0 37 26" preserveAspectRatio="none">
    <Path d="M0 0H37L5.5 25.2C4.3 26.2 2.5 25.3 2.6 23.7Z" fill={color} />
  </Svg>
);
