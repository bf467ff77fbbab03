/*
 * Wraps a placeholder named `RentMapModel` in the shared error handler; it takes no props.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentMapModelScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentMapModel" />
    </HandleScreenError>
  );
}
