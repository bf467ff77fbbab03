import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CodeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Code" />
    </HandleScreenError>
  );
}
