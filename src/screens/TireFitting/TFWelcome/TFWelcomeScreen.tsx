/*
 * Shows the placeholder named TireFittingWelcome inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function TFWelcomeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="TireFittingWelcome" />
    </HandleScreenError>
  );
}
