/*
 * Puts the placeholder named RentWaitMap inside the error handler that surrounds the screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentWaitMapScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentWaitMap" />
    </HandleScreenError>
  );
}
