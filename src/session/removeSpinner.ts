import { CommonActions } from '@react-navigation/native';

import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import { NavigationService } from '@/navigation/NavigationService';

/** Takes the spinner that stood in for the sign-in pages out of the stack, wherever it lies by now. */
export function removeSpinner() {
  const state = NavigationService.getState();
  const routes = state?.routes.filter(({ name }) => name !== 'Init');
  if (!state || routes?.length === state.routes.length) return;
  if (routes?.length)
    NavigationService.dispatch(CommonActions.reset({ ...state, routes, index: routes.length - 1 }));
  else navigationResetToHome();
}
