import { HandleScreenError } from '@/shared/HandleScreenError';
import { ScreenPlaceholder } from '@/shared/ScreenPlaceholder';

export function CenterNotificationsScreen() {
  return (
    <HandleScreenError>
      <ScreenPlaceholder name="CenterNotifications" />
    </HandleScreenError>
  );
}
