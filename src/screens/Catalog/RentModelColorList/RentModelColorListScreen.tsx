/*
 * Shows the placeholder named RentModelColorList inside HandleScreenError, and takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentModelColorListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentModelColorList" />
    </HandleScreenError>
  );
}
