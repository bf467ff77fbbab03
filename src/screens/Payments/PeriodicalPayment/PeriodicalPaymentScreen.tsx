/*
 * Renders the placeholder under the name PeriodicalPayment within HandleScreenError and reads no
 * route params.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PeriodicalPaymentScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PeriodicalPayment" />
    </HandleScreenError>
  );
}
