/*
 * Puts the notification tabs inside HandleScreenError and adds nothing of its own.
 */
import { HandleScreenError } from '@/shared/HandleScreenError';

import { CenterNotifications } from './CenterNotifications';

export const CenterNotificationsScreen = () => (
  <HandleScreenError>
    <CenterNotifications />
  </HandleScreenError>
);
