import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PhoneScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Phone" />
    </HandleScreenError>
  );
}
