import { CommonActions, useNavigation, useRoute } from '@react-navigation/native';
import { useStore } from 'react-redux';

import { CARVESTA_USER_STATUSES } from '@/api/CARVESTA_USER_STATUSES';
import type { Continuation } from '@/base/Continuation';
import { _navigator, NavigationService } from '@/navigation/NavigationService';
import { routerByStatus } from '@/session/routerByStatus';
import { useAction } from '@/shared/useAction';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { loadCustomer, useCustomer } from '@packages/customer-profile';

/** Asks the backend whether a customer may go on, and tells them why not. `undefined`: no answer came. */
type Check = () => Promise<boolean | undefined>;

/**
 * Leads a customer on, by way of whatever has to come first: the sign-in, the check of their documents. Those pages
 * run the same continuation in the end.
 */
export function useGate() {
  const navigation = useNavigation();
  const { name } = useRoute();
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();
  useCustomer(); // loads the record ahead of the press

  // `false` when an answer is missing: the customer is told to try again. Whoever was led elsewhere or has left is not.
  const { run, isRunning } = useAction(async (goOn: Continuation, check?: Check) => {
    const hasLeft = () => !navigation.isFocused();
    if (store.getState().customerProfileReducer.isAccountRemoving === null) await dispatch(loadCustomer);
    if (hasLeft()) return true;
    const deadEnd = getDeadEnd(store.getState());
    if (deadEnd) {
      navigation.navigate(deadEnd);
      return true;
    }

    const mayGoOn = check ? await check() : true;
    if (hasLeft() || mayGoOn === false) return true;
    if (!mayGoOn) return false;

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
      return false;
    }
    if (typeof furtherStep === 'function' && !hasLeft()) await furtherStep();
    return isLedOn || hasLeft();
  });

  function pass(goOn: Continuation, check?: Check) {
    if (selectIsAuthorized(store.getState())) return void run(goOn, check);
    // Whoever has just signed in stands before the same gate as everybody.
    const comeBack = () => {
      navigation.dispatch(CommonActions.navigate(name));
      void run(goOn, check);
    };
    navigation.navigate('Phone', { needBack: true, onNext: () => comeBack });
  }

  return { pass, isPassing: isRunning };
}

function getDeadEnd({ customerProfileReducer, profile }: RootState) {
  if (customerProfileReducer.isAccountRemoving) return 'AccountDeletionNotice';
  return profile.origin.status === CARVESTA_USER_STATUSES.BLOCKED ? 'KYCFail' : undefined;
}
