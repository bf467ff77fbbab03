import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header';

export const homeRoutes = {
  CenterNotifications: {
    getComponent: () => require('./CenterNotifications/CenterNotificationsScreen').CenterNotificationsScreen,
    options: header('center_notifications_header_title', { home: true }),
  },
} satisfies RouteTable;
