/*
 * Puts the placeholder named "CarAccidentActions" inside HandleScreenError and passes no props on.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CarAccidentActionsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CarAccidentActions" />
    </HandleScreenError>
  );
}
