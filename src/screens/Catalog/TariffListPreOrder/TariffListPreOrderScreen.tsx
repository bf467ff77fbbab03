/*
 * Wraps a placeholder named TariffListPreOrder in the error handler HandleScreenError.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function TariffListPreOrderScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="TariffListPreOrder" />
    </HandleScreenError>
  );
}
