/*
 * Renders the placeholder named "Payment" inside the error handler, with no props or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PaymentScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Payment" />
    </HandleScreenError>
  );
}
