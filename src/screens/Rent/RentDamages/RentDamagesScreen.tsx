/*
 * Draws the placeholder named RentDamages inside the screen error handler and takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentDamagesScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentDamages" />
    </HandleScreenError>
  );
}
