/*
 * Shows the placeholder named ZoneExtendCountryList, wrapped in the handler for errors of a
 * screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ZoneExtendCountryListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="ZoneExtendCountryList" />
    </HandleScreenError>
  );
}
