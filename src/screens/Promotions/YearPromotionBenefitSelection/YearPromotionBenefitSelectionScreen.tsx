/*
 * Puts the placeholder named YearPromotionBenefitSelection inside HandleScreenError, with no props
 * or state.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function YearPromotionBenefitSelectionScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="YearPromotionBenefitSelection" />
    </HandleScreenError>
  );
}
