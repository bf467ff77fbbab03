import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PhotosScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Photos" />
    </HandleScreenError>
  );
}
