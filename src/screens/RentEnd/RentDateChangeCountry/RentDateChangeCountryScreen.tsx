/*
 * Puts the placeholder of the screen for moving a daily rent inside the error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentDateChangeCountryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentDateChangeCountry" />
    </HandleScreenError>
  );
}
