import type { StackNavigationOptions } from '@react-navigation/stack';
import type { FunctionComponent } from 'react';

import type { RouteTable } from '@/navigation/RouteTable';
import { bookingRoutes } from '@/screens/Booking/routes';
import { catalogRoutes } from '@/screens/Catalog/routes';
import { dailyRentRoutes } from '@/screens/DailyRent/routes';
import { developmentRoutes } from '@/screens/Development/routes';
import { helpRoutes } from '@/screens/Help/routes';
import { homeRoutes } from '@/screens/Home/routes';
import { kycRoutes } from '@/screens/KYC/routes';
import { paymentsRoutes } from '@/screens/Payments/routes';
import { profileRoutes } from '@/screens/Profile/routes';
import { promotionsRoutes } from '@/screens/Promotions/routes';
import { rentRoutes } from '@/screens/Rent/routes';
import { rentEndRoutes } from '@/screens/RentEnd/routes';
import { signInRoutes } from '@/screens/SignIn/routes';
import { tireFittingRoutes } from '@/screens/TireFitting/routes';

import { loadWhenOpened } from './loadWhenOpened';

/** Their screens are no part of a start. */
export const featureRoutes = {
  ...signInRoutes,
  ...kycRoutes,
  ...homeRoutes,
  ...catalogRoutes,
  ...bookingRoutes,
  ...paymentsRoutes,
  ...rentRoutes,
  ...rentEndRoutes,
  ...dailyRentRoutes,
  ...profileRoutes,
  ...helpRoutes,
  ...promotionsRoutes,
  ...tireFittingRoutes,
  ...developmentRoutes,
};

type Route = {
  getComponent: () => FunctionComponent<never>;
  options?: StackNavigationOptions | ((props: never) => StackNavigationOptions);
};

/** Every route of the root stack. The compiler misses a route that has parameters and no entry here. */
export const routes: Record<keyof RouteTable, Route> = {
  Init: {
    getComponent: () => require('./InitLoading/InitLoading').InitLoading,
    options: { animation: 'none', gestureEnabled: false },
  },
  // Nothing opens it: `Overlays` lays this page over all others.
  Error: { getComponent: () => require('./Error/Error').Error },

  // The screens beside the side menu stand here, since they and the menu belong to different features.
  HomeDrawer: {
    getComponent: () => require('./HomeScreenWithDrawer').HomeScreenWithDrawer,
    options: { animationTypeForReplace: 'pop' },
  },
  RentStart: {
    getComponent: () => require('./RentWaitScreenWithDrawer').RentWaitScreenWithDrawer,
    options: { gestureEnabled: false },
  },
  RentGoing: {
    getComponent: () => require('./RentGoingScreenWithDrawer').RentGoingScreenWithDrawer,
    options: { gestureEnabled: false },
  },

  ...withLoading(featureRoutes),
};

function withLoading<Table extends RouteTable>(table: Table) {
  const entries = Object.entries(table).map(([name, { getComponent, ...rest }]) => {
    const Screen = loadWhenOpened<never>(getComponent);
    return [name, { ...rest, getComponent: () => Screen }];
  });
  return Object.fromEntries(entries) as Record<keyof Table, Route>;
}
