/*
 * Renders `ScreenPlaceholder` under the name RentContractCountry within `HandleScreenError`, with
 * no props or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentContractCountryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentContractCountry" />
    </HandleScreenError>
  );
}
