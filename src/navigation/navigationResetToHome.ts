import { NavigationService } from './NavigationService';

/** Returns to the home screen, which stays as it was left when it lies at the bottom of the stack. */
export function navigationResetToHome() {
  if (NavigationService.getState()?.routes[0]?.name === 'HomeDrawer') {
    NavigationService.navigate('HomeDrawer', { screen: 'Home' });
  } else {
    NavigationService.resetRoot('HomeDrawer');
  }
}
