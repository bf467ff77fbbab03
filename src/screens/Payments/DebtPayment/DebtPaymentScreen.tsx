/*
 * Puts the placeholder named DebtPayment inside the error handler that the payment screens share.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function DebtPaymentScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="DebtPayment" />
    </HandleScreenError>
  );
}
