/*
 * Puts the placeholder of the service rating screen inside the error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RatingOfServiceScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RatingOfService" />
    </HandleScreenError>
  );
}
