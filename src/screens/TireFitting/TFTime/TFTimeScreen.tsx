/*
 * Shows the placeholder named TireFittingTime inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function TFTimeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="TireFittingTime" />
    </HandleScreenError>
  );
}
