/*
 * Wraps a placeholder named RentPromotion in the error handler HandleScreenError.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function RentPromotionScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="RentPromotion" />
    </HandleScreenError>
  );
}
