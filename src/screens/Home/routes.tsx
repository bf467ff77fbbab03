import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

export const homeRoutes = {
  CenterNotifications: {
    getComponent: () => require('./CenterNotifications/CenterNotifications').CenterNotifications,
    options: header('center_notifications_header_title', { home: true }),
  },
} satisfies RouteTable;
