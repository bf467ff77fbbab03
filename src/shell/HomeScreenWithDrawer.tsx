import { withSideMenu } from './withSideMenu';

export const HomeScreenWithDrawer = withSideMenu('Home', () => require('@/screens/Home/Home/Home').Home);
