/*
 * Renders the placeholder named RentModelFuelList within HandleScreenError and hands it nothing
 * else.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentModelFuelListScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentModelFuelList" />
    </HandleScreenError>
  );
}
