/*
 * Joins the home screen to the side menu once, at loading.
 */
import { Home } from '@/screens/Home/Home/Home';

import { withSideMenu } from './withSideMenu';

export const HomeScreenWithDrawer = withSideMenu('Home', Home);
