import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CameraScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Camera" />
    </HandleScreenError>
  );
}
