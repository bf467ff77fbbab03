import { useNavigation } from '@react-navigation/native';

import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import type { Continuation } from '@/base/Continuation';
import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { routerByStatus } from '@/session/routerByStatus';
import { useAction } from '@/shared/useAction';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { useCustomer } from '@packages/customer-profile';

/** Asks the backend whether a customer may go on, and tells them why not. `undefined`: no answer came. */
type Check = () => Promise<boolean | undefined>;

/**
 * Leads a customer on, by way of whatever has to come first: the sign-in, the check of their documents. Those pages
 * run the same continuation in the end.
 */
export function useGate() {
  const navigation = useNavigation();
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const userStatus = useAppSelector((state) => state.profile.origin.status);
  const { isAccountRemoving } = useCustomer();

  const { run, isRunning } = useAction(async (goOn: Continuation, check?: Check) => {
    const mayGoOn = check ? await check() : true;
    const hasLeft = () => !navigation.isFocused();
    if (hasLeft() || mayGoOn === false) return true;
    if (!mayGoOn) return undefined;

    let isRouting = true; // a page that has to come first runs the continuation later
    let isLedOn = false;
    const furtherStep = await routerByStatus(() => {
      if (isRouting && hasLeft()) return undefined;
      isLedOn = true;
      return goOn();
    });
    isRouting = false;
    if (_navigator.getCurrentRoute()?.name === 'AuthError') {
      // The profile did not come. That page would begin anew, without the order; here another press is enough.
      NavigationService.goBack();
      return undefined;
    }
    if (typeof furtherStep === 'function' && !hasLeft()) await furtherStep();
    return isLedOn || hasLeft();
  });

  function pass(goOn: Continuation, check?: Check) {
    if (!isAuthorized) navigation.navigate('Phone', { needBack: true, onNext: goOn });
    else if (isAccountRemoving) navigation.navigate('AccountDeletionNotice');
    else if (userStatus === CARVESTA_USER_STATUSES.BLOCKED) navigation.navigate('KYCFail');
    else void run(goOn, check);
  }

  return { pass, isPassing: isRunning };
}
