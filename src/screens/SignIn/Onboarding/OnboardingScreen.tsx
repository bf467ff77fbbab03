/*
 * Shows the onboarding pages inside `HandleScreenError`.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';

import { Onboarding } from './Onboarding';

export const OnboardingScreen = () => (
  <HandleScreenError>
    <Onboarding />
  </HandleScreenError>
);
