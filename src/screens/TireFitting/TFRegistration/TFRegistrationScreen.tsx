/*
 * Shows the placeholder named TireFittingRegistration inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function TFRegistrationScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="TireFittingRegistration" />
    </HandleScreenError>
  );
}
