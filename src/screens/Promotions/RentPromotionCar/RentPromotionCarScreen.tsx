/*
 * Puts the placeholder named RentPromotionCar inside HandleScreenError, with no props or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentPromotionCarScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentPromotionCar" />
    </HandleScreenError>
  );
}
