import type { StackNavigationOptions, StackScreenProps } from '@react-navigation/stack';
import type { FunctionComponent } from 'react';

import type { InnerRouteName, RouteName, RouteParams } from '@/base/ScreenProps';

export type RouteConfig<Name extends RouteName> = {
  /** Loads the screen's code when the route is first opened. Nothing else may import it: a start would wait for it. */
  getComponent: () => Promise<FunctionComponent<StackScreenProps<RouteParams, Name>>>;
  /** Laid over the default options, field by field. */
  options?: StackNavigationOptions | ((props: StackScreenProps<RouteParams, Name>) => StackNavigationOptions);
};

/** Routes of the root stack: each feature declares its own, the root navigator joins them. */
export type RouteTable = { [Name in Exclude<RouteName, InnerRouteName>]?: RouteConfig<Name> };
