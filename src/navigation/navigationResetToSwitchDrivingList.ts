import { NavigationService } from './NavigationService';

/** Opens the list of active rents, with the home screen below it. */
export function navigationResetToSwitchDrivingList() {
  NavigationService.resetRoot('HomeDrawer', undefined, [
    NavigationService.makeResetRouteItem('SwitchDrivingList'),
  ]);
}
