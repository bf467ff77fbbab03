/*
 * Sets the placeholder named `FuelListPreOrder` inside `HandleScreenError`, which encloses the
 * whole screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function FuelListPreOrderScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="FuelListPreOrder" />
    </HandleScreenError>
  );
}
