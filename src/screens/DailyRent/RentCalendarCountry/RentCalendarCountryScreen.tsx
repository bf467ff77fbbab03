/*
 * Shows the placeholder named after the daily rent's calendar, inside the screens' error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentCalendarCountryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentCalendarCountry" />
    </HandleScreenError>
  );
}
