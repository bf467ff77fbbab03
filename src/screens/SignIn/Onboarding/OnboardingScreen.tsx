import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function OnboardingScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Onboarding" />
    </HandleScreenError>
  );
}
