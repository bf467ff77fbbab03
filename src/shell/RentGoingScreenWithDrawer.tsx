/*
 * Loads the screen on demand and gives it the side menu of 'RentGoingStack'.
 */
import { loadWhenOpened } from './loadWhenOpened';
import { withSideMenu } from './withSideMenu';

export const RentGoingScreenWithDrawer = withSideMenu(
  'RentGoingStack',
  loadWhenOpened(async () => (await import('@/screens/Rent/RentGoing/RentGoing')).RentGoing),
);
