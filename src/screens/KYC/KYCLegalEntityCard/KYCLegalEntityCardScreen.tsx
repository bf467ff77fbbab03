import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function KYCLegalEntityCardScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="KYCLegalEntityCard" />
    </HandleScreenError>
  );
}
