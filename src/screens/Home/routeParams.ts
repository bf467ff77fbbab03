/*
 * Adds the home routes to React Navigation's global param types, so that calls to navigate are
 * checked against them.
 */
import type { NavigatorScreenParams } from '@react-navigation/native';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      HomeDrawer: NavigatorScreenParams<{ Home: undefined }> | undefined;
      Home: undefined;
      CenterNotifications: undefined;
    }
  }
}
