/*
 * Renders the placeholder named "PaymentNew" inside the error handler, with no props or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PaymentNewScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PaymentNew" />
    </HandleScreenError>
  );
}
