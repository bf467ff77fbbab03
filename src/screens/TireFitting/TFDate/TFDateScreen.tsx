/*
 * Shows the placeholder named TireFittingDate inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function TFDateScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="TireFittingDate" />
    </HandleScreenError>
  );
}
