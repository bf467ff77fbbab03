/*
 * Renders the placeholder named RentModelPeriodList within HandleScreenError and hands it nothing
 * else.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentModelPeriodListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentModelPeriodList" />
    </HandleScreenError>
  );
}
