/*
 * Maps the notifications route to its header and a loader, which imports the screen only when
 * called.
 */
import type { RouteTable } from '@/navigation/RouteTable';
import { header } from '@/shared/header/header';

export const homeRoutes = {
  CenterNotifications: {
    getComponent: async () => (await import('./CenterNotifications/CenterNotifications')).CenterNotifications,
    options: header('center_notifications_header_title', { home: true }),
  },
} satisfies RouteTable;
