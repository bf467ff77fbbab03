/*
 * Shows the placeholder named TireFittingFeedback inside the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function TFFeedbackScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="TireFittingFeedback" />
    </HandleScreenError>
  );
}
