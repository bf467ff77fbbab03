import { withSideMenu } from './withSideMenu';

export const RentWaitScreenWithDrawer = withSideMenu(
  'RentStartStack',
  () => require('@/screens/Rent/RentWait/RentWaitScreen').RentWaitScreen,
);
