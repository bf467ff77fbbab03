/*
 * Wraps the placeholder for the extension calendar in the shared error handler, and adds nothing
 * else.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentExtendCalendarCountryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentExtendCalendarCountry" />
    </HandleScreenError>
  );
}
