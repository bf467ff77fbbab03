import { APP_COLORS } from '@/base/look/APP_COLORS';
import { DotMarker } from '@/shared/map/DotMarker';
import type { Coordinates } from '@platform/position.types';

/** Where the customer is. */
export const RentCountryMapMarkerMyLocation = ({ coordinate }: { coordinate: Coordinates }) => (
  <DotMarker identifier="marker-my-location" coordinate={coordinate} color={APP_COLORS.DARK_RED} zIndex={2} />
);
