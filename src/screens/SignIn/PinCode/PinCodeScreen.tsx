import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function PinCodeScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="PinCodeScreen" />
    </HandleScreenError>
  );
}
