/*
 * Shows the placeholder named RentFinishLogicCountry, wrapped in the handler for errors of a
 * screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentFinishLogicCountryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentFinishLogicCountry" />
    </HandleScreenError>
  );
}
