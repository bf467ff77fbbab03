/*
 * Makes icon components out of one SVG path each. They heed size, colour and stroke width, drop
 * other props, and are cast to `LucideIcon` so that they fit wherever an icon of the set does.
 */
import type { LucideIcon, LucideProps } from 'lucide-react-native';
import { forwardRef } from 'react';
import Svg, { Path } from 'react-native-svg';

/** Two icons that the set lacks, in its manner. */
const draw = (path: string) =>
  forwardRef<Svg, LucideProps>(({ size, strokeWidth, color }, ref) => (
    <Svg ref={ref} width={size} height={size} viewBox="0 0 24 24">
      <Path
        d={path}
        fill="none"
        stroke={color}
        strokeWidth={strokeWidth}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )) as LucideIcon;

export const Headlight = draw(
  'M13 5.5C17.5 5.5 21 8 21 12S17.5 18.5 13 18.5C11.5 17 10.8 14.8 10.8 12S11.5 7 13 5.5ZM3 7H7M3 12H7M3 17H7',
);
/**
 * Body, raised lid, then two wheels. Each wheel takes two arcs, as a single arc cannot end where
 * it began.
 */
export const OpenTrunk = draw(
  'M4.8 18.5H3.2C2.6 18.5 2.2 18.1 2.2 17.5V13.2L6.6 12.4L9.2 8.6H15.2L18.3 12L20.6 12.8C21.4 13.1 21.8 13.7 21.8 14.5V17.5C21.8 18.1 21.4 18.5 20.8 18.5H19.4M9.4 18.5H14.8M9.2 8.6L3 5.2M4.8 18.5A2.3 2.3 0 1 0 9.4 18.5A2.3 2.3 0 1 0 4.8 18.5M14.8 18.5A2.3 2.3 0 1 0 19.4 18.5A2.3 2.3 0 1 0 14.8 18.5',
);
