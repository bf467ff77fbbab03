import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function KYCSuccessScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="KYCSuccess" />
    </HandleScreenError>
  );
}
