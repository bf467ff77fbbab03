import { withSideMenu } from './withSideMenu';

export const RentGoingScreenWithDrawer = withSideMenu(
  'RentGoingStack',
  () => require('@/screens/Rent/RentGoing/RentGoingScreen').RentGoingScreen,
);
