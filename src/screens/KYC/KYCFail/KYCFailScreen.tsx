import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function KYCFailScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="KYCFail" />
    </HandleScreenError>
  );
}
