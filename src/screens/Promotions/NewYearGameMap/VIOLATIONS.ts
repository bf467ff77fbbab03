/*
 * Gives each kind of violation the icon and the text key it is shown with, so that the markers and
 * the list below the map agree.
 */
import type { LucideIcon } from 'lucide-react-native';
import ChevronsDown from 'lucide-react-native/icons/chevrons-down';
import ChevronsUp from 'lucide-react-native/icons/chevrons-up';
import CornerUpLeft from 'lucide-react-native/icons/corner-up-left';
import CornerUpRight from 'lucide-react-native/icons/corner-up-right';
import Gauge from 'lucide-react-native/icons/gauge';
import Mountain from 'lucide-react-native/icons/mountain';

import type { LocaleKey } from '@packages/localisation';

import type { NewYearGameViolationPoint } from './getDayOnMap';

/**
 * Derived from the points, so the kinds are defined by what getIdentifiedViolations returns and
 * not a second time here.
 */
type Violation = NewYearGameViolationPoint['violations'][number];

/**
 * The Record has to be complete: a new kind fails type checking here until it has an icon and a
 * text.
 */
export const VIOLATIONS: Record<Violation, { icon: LucideIcon; locale: LocaleKey }> = {
  sharpTurnLeft: { icon: CornerUpLeft, locale: 'violation_sharp_turn_left' },
  sharpTurnRight: { icon: CornerUpRight, locale: 'violation_sharp_turn_right' },
  sharpBraking: { icon: ChevronsDown, locale: 'violation_sharp_braking' },
  sharpAcceleration: { icon: ChevronsUp, locale: 'violation_sharp_acceleration' },
  highSpeed: { icon: Gauge, locale: 'violation_high_speed' },
  offRoadSensor: { icon: Mountain, locale: 'violation_off_road_sensor' },
};
