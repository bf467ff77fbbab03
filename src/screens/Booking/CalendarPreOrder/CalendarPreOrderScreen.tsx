/*
 * Shows the `CalendarPreOrder` placeholder inside the common error wrapper.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CalendarPreOrderScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CalendarPreOrder" />
    </HandleScreenError>
  );
}
