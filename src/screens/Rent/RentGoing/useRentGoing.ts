/*
 * Loads the rent of the vehicle kept in the store and brings it up to date on each return. The
 * loading also has side effects: it marks the rent as going once it has started, and opens the
 * bill when the service no longer knows the session. The profile and promotions are refreshed
 * beside it, without holding the rent up.
 */
import { useNavigation } from '@react-navigation/native';
import type { NavigationProp } from '@react-navigation/native';
import { useEffect } from 'react';

import { endSessionDebt } from '@/api/rentEnd';
import type { VehicleId } from '@/api/VehicleId';
import { DEBT_STATUSES } from '@/base/payments';
import { DRIVING_MESSAGES, DRIVING_STATUSES } from '@/base/rents';
import { useAnswer } from '@/shared/useAnswer';
import { useOnReturn } from '@/shared/useOnReturn';
import { getPromotions } from '@/store/profile/getPromotions';
import { getUserProfileOrigin } from '@/store/profile/getUserProfileOrigin';
import { setRentPhase } from '@/store/profile/setRentPhase';
import type { AppDispatch } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { afterInteractions } from '@platform/afterInteractions';

import { loadDriving } from './loadDriving';

/** The rent in hand, afresh whenever the customer comes back to it. */
export function useRentGoing() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  // The answer has three shapes: a driving, 'over' when the session wasn't found, or undefined
  // when there is no driving with an order type.
  const {
    answer: driving,
    reload,
    ...loading
  } = useAnswer(() => getScreenInfo(vehicleID, dispatch, navigation), [vehicleID, dispatch, navigation]);

  // What afterInteractions returns goes to React as the effect's cleanup, so the arrow must keep
  // returning it.
  useEffect(() => afterInteractions(() => reloadOffers(dispatch)), [dispatch]);
  useOnReturn((to) => {
    reload();
    if (to === 'screen') reloadOffers(dispatch);
  });

  return { driving, ...loading };
}

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'navigate' | 'isFocused'>;

async function getScreenInfo(vehicleID: VehicleId, dispatch: AppDispatch, navigation: Navigation) {
  // A rejected load throws at unwrap, so none of the steps below runs on a failure.
  const driving = await dispatch(loadDriving(vehicleID)).unwrap();
  if (driving?.message === DRIVING_MESSAGES.SESSION_NOT_FOUND) {
    // Awaited, so that the bill is opened before the caller hears that the rent is over.
    await openForcedBill(navigation);
    return 'over';
  }
  if (driving?.status_session === DRIVING_STATUSES.STARTED) dispatch(setRentPhase('going'));
  return driving?.type_order ? driving : undefined;
}

/** The service has ended a daily rent: the customer has to see its bill. */
async function openForcedBill(navigation: Navigation) {
  const debts = await endSessionDebt();
  // A failed question needn't give a list. Only the first debt counts, and it opens the bill only
  // when it is a forced one of a country rent and the screen is still in front.
  const debt = Array.isArray(debts) ? debts[0] : undefined;
  if (debt?.type === DEBT_STATUSES.END_COUNTRY && debt.forced && navigation.isFocused())
    navigation.navigate('BillLogicCountry', { expiredSubscribe: true, endSessionDebt: debt });
}

function reloadOffers(dispatch: AppDispatch) {
  void dispatch(getUserProfileOrigin());
  void dispatch(getPromotions());
}
