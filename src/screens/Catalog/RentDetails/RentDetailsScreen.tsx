/*
 * Shows the placeholder named RentDetails inside HandleScreenError, and takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentDetailsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentDetails" />
    </HandleScreenError>
  );
}
