import { APP_COLORS } from '@/base/look/APP_COLORS';
import { DotMarker } from '@/shared/map/DotMarker';
import type { Coordinates } from '@platform/position.types';

/** Where the day's drive began or ended. */
export const NewYearGameMapMarker = ({ location }: { location: Coordinates }) => (
  <DotMarker identifier="marker_start_end_point" coordinate={location} color={APP_COLORS.VELMORA_BLUE} />
);
