/*
 * Shows the placeholder named TireFittingMain inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function TFMainScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="TireFittingMain" />
    </HandleScreenError>
  );
}
