/*
 * Unlocks the booked car and leads on to its inspection. Two paths end there: the direct answer,
 * through onDone, and the status CHECKING, which the waiting screen may learn later.
 */
import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { checkVehicle, getDriving } from '@/api/driving';
import { getRefusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { isProductionEnvironment } from '@/base/environment';
import { DRIVING_STATUSES } from '@/base/rents';
import { openRent } from '@/session/openRent';
import { useAction } from '@/shared/useAction';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

import type { Waiting } from './loadWaiting';

/** Unlocks the booked car. Once it is, its inspection begins, even if the answer to the press was lost. */
export function useUnlockCar(
  currentStatus: Waiting['currentStatus'],
  isOneOfSeveral: boolean,
  onLost: () => void,
) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);

  const inspect = useCallback(
    () => void dispatch(openRent(vehicleID, 'RentDamages', isOneOfSeveral)),
    [dispatch, vehicleID, isOneOfSeveral],
  );
  const isUnlocked = currentStatus === DRIVING_STATUSES.CHECKING;
  // Only a focused screen moves on, so a late status can't pull the customer away from another
  // one.
  useFocusEffect(useCallback(() => (isUnlocked ? inspect() : undefined), [isUnlocked, inspect]));

  return useAction(() => unlockCar(vehicleID, onLost), {
    onDone: () => navigation.isFocused() && inspect(),
    onFailed: (_problem, _refusal, tell) => tell('no_connection_to_the_car'),
  });
}

async function unlockCar(vehicleID: VehicleId, onLost: () => void) {
  const check = await checkVehicle(vehicleID);
  // Test stages have no cars whose doors could open.
  if (isGoodAnswer(check))
    return check.session?.device_data?.checking?.doors === 'OPEN' || !isProductionEnvironment;

  // A refusal is a definite no. Without one it is unknown whether the car got the command, so only
  // then does the repeated looking begin.
  if (!getRefusal(check)) onLost();
  // CHECKING proves that the car was unlocked despite the failed answer. Otherwise the first
  // failure is handed on, not that of this second request.
  const driving = await getDriving(vehicleID);
  return (isGoodAnswer(driving) && driving.status_session === DRIVING_STATUSES.CHECKING) || check;
}
