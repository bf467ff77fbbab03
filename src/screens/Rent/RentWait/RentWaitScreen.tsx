/*
 * Puts the placeholder named RentStartStack inside the error handler that surrounds the screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentWaitScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentStartStack" />
    </HandleScreenError>
  );
}
