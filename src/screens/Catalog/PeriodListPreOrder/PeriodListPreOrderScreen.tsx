/*
 * Puts the placeholder named "PeriodListPreOrder" inside HandleScreenError, without props of its
 * own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PeriodListPreOrderScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PeriodListPreOrder" />
    </HandleScreenError>
  );
}
