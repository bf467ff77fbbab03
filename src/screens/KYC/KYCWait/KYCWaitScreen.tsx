import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function KYCWaitScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="KYCWait" />
    </HandleScreenError>
  );
}
