import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ProfileScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Profile" />
    </HandleScreenError>
  );
}
