/*
 * Renders the placeholder under the name PaymentSchedule within HandleScreenError and reads no
 * route params.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PaymentScheduleScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PaymentSchedule" />
    </HandleScreenError>
  );
}
