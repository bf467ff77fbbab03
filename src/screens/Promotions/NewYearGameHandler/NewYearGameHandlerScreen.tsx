/*
 * Wraps the placeholder of the game's handler in the handler for errors of a screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function NewYearGameHandlerScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="NewYearGameHandler" />
    </HandleScreenError>
  );
}
