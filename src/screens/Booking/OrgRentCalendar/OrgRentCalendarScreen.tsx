/*
 * Shows a placeholder under the name OrgRentCalendar, wrapped in the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OrgRentCalendarScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="OrgRentCalendar" />
    </HandleScreenError>
  );
}
