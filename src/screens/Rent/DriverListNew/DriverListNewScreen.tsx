/*
 * Draws the placeholder named DriverList inside the screen error handler and takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function DriverListNewScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="DriverList" />
    </HandleScreenError>
  );
}
