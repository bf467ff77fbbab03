import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function HomeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Home" />
    </HandleScreenError>
  );
}
