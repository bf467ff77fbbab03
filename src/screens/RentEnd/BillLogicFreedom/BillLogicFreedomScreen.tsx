/*
 * Shows a placeholder under the name BillLogicFreedom, with HandleScreenError wrapped around it.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function BillLogicFreedomScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="BillLogicFreedom" />
    </HandleScreenError>
  );
}
