import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function KYCCardValidationScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="KYCCardValidation" />
    </HandleScreenError>
  );
}
