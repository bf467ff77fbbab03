import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function ProfileDocScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="ProfileDoc" />
    </HandleScreenError>
  );
}
