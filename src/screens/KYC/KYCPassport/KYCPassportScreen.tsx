import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function KYCPassportScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="KYCPassport" />
    </HandleScreenError>
  );
}
