/*
 * Wraps a placeholder named RentModelTariffList in the error handler HandleScreenError.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentModelTariffListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentModelTariffList" />
    </HandleScreenError>
  );
}
