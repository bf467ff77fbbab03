/*
 * Renders the placeholder named RentModelTariff within HandleScreenError and hands it nothing
 * else.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentModelTariffScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentModelTariff" />
    </HandleScreenError>
  );
}
