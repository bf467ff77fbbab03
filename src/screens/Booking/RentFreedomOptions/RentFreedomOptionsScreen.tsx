/*
 * Renders a placeholder named RentFreedomOptions inside the shared error handler, with no props or
 * state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentFreedomOptionsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentFreedomOptions" />
    </HandleScreenError>
  );
}
