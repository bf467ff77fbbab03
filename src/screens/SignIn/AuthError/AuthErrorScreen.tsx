import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function AuthErrorScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="AuthError" />
    </HandleScreenError>
  );
}
