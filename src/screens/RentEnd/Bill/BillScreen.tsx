/*
 * Shows a placeholder under the name "Bill", wrapped in `HandleScreenError`.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function BillScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Bill" />
    </HandleScreenError>
  );
}
