import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function SettingsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="Settings" />
    </HandleScreenError>
  );
}
