/*
 * Renders the placeholder named "PaymentCenter" inside the error handler, with no props or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PaymentCenterScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PaymentCenter" />
    </HandleScreenError>
  );
}
