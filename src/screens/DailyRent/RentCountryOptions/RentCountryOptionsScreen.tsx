/*
 * Renders `ScreenPlaceholder` under the name RentCountryOptions within `HandleScreenError`, with
 * no props or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentCountryOptionsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentCountryOptions" />
    </HandleScreenError>
  );
}
