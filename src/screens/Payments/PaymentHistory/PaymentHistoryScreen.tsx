/*
 * Renders the placeholder named "PaymentHistory" inside the error handler, with no props or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PaymentHistoryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PaymentHistory" />
    </HandleScreenError>
  );
}
