/*
 * Puts the placeholder named PriorityRentWelcome inside HandleScreenError, with no props or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PriorityRentWelcomeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PriorityRentWelcome" />
    </HandleScreenError>
  );
}
