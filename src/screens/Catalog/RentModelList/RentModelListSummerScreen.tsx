/*
 * Renders the placeholder named RentModelListSummer within HandleScreenError and hands it nothing
 * else.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentModelListSummerScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentModelListSummer" />
    </HandleScreenError>
  );
}
