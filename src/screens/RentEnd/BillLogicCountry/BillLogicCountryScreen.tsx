/*
 * Shows a placeholder under the name "BillLogicCountry", wrapped in `HandleScreenError`.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function BillLogicCountryScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="BillLogicCountry" />
    </HandleScreenError>
  );
}
