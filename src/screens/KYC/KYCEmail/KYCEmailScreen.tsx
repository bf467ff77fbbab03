import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function KYCEmailScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="KYCEmail" />
    </HandleScreenError>
  );
}
