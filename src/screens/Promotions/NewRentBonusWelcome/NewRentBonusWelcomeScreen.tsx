import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function NewRentBonusWelcomeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="NewRentBonusWelcome" />
    </HandleScreenError>
  );
}
