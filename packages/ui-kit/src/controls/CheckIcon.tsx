/*
 * Draws a tick in fixed white; CheckBox shows it in both states, so the background alone makes it
 * visible.
 */
import Svg, { Path } from 'react-native-svg';

import { scaleHorizontalUIKit } from '../scaling';

export const CheckIcon = () => (
  <Svg width={scaleHorizontalUIKit(10)} height={scaleHorizontalUIKit(8)} viewBox="0 0 10 8" fill="none">
    <Path
      d="M9 1L3.5 7L1 4.27273"
      stroke="white"
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
);
