/*
 * Renders a placeholder named RentMapSelect inside the shared error handler, with no props or
 * state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentMapSelectScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentMapSelect" />
    </HandleScreenError>
  );
}
