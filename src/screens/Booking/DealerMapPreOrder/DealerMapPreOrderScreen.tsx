/*
 * Shows a placeholder under the name DealerMapPreOrder, wrapped in the shared error handler.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function DealerMapPreOrderScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="DealerMapPreOrder" />
    </HandleScreenError>
  );
}
