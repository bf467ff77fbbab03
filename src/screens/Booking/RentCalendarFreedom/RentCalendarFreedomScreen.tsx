/*
 * Puts the placeholder for RentCalendarFreedom inside HandleScreenError, and takes no props
 * itself.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentCalendarFreedomScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentCalendarFreedom" />
    </HandleScreenError>
  );
}
