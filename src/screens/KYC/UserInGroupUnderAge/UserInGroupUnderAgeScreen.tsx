import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function UserInGroupUnderAgeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="UserInGroupUnderAge" />
    </HandleScreenError>
  );
}
