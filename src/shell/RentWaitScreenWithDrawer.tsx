/*
 * Loads the screen on demand and gives it the side menu of 'RentStartStack'.
 */
import { loadWhenOpened } from './loadWhenOpened';
import { withSideMenu } from './withSideMenu';

export const RentWaitScreenWithDrawer = withSideMenu(
  'RentStartStack',
  loadWhenOpened(async () => (await import('@/screens/Rent/RentWait/RentWait')).RentWait),
);
