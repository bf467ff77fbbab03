/*
 * Sets the `RentGoingStack` placeholder inside the error handler and holds no state itself.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentGoingScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentGoingStack" />
    </HandleScreenError>
  );
}
