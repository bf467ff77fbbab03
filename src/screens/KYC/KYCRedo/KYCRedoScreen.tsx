import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function KYCRedoScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="KYCRedo" />
    </HandleScreenError>
  );
}
