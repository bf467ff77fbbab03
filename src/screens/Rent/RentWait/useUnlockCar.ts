import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

import { checkVehicle, getDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { isProductionEnvironment } from '@/base/environment';
import { DRIVING_STATUSES } from '@/base/rents';
import { isTariffFreedomBusiness } from '@/base/tariffs';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

import type { Waiting } from './loadWaiting';

/** Unlocks the booked car. Once it is, its inspection begins, even if the answer to the press was lost. */
export function useUnlockCar({ session, currentStatus }: Waiting, onFailed: () => void) {
  const navigation = useNavigation();
  const { getLocale } = useLocale();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  const org = isTariffFreedomBusiness(session.type_order);

  const inspect = useCallback(() => NavigationService.resetRoot('RentDamages', { org }), [org]);
  const isUnlocked = currentStatus === DRIVING_STATUSES.CHECKING;
  useFocusEffect(useCallback(() => (isUnlocked ? inspect() : undefined), [isUnlocked, inspect]));

  return useAction(() => unlockCar(vehicleID), {
    onDone: () => navigation.isFocused() && inspect(),
    onFailed(problem) {
      toast.show(getLocale(problem === 'offline' ? 'no_internet' : 'no_connection_to_the_car'));
      onFailed();
    },
  });
}

async function unlockCar(vehicleID: VehicleId) {
  const check = await checkVehicle(vehicleID);
  // Test stages have no cars whose doors could open.
  if (isGoodAnswer(check))
    return check.session?.device_data?.checking?.doors === 'OPEN' || !isProductionEnvironment;

  const driving = await getDriving(vehicleID);
  return (isGoodAnswer(driving) && driving.status_session === DRIVING_STATUSES.CHECKING) || check;
}
