import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function LoyaltyExtendSubscribeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="LoyaltyExtendSubscribe" />
    </HandleScreenError>
  );
}
