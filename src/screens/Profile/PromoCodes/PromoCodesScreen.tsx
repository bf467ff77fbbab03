import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PromoCodesScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PromoCodes" />
    </HandleScreenError>
  );
}
