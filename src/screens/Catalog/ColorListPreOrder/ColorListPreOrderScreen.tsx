/*
 * Sets the placeholder named `ColorListPreOrder` inside `HandleScreenError`, which encloses the
 * whole screen.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ColorListPreOrderScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="ColorListPreOrder" />
    </HandleScreenError>
  );
}
