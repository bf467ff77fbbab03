import { useStore } from 'react-redux';

import type { PreBookedVehicle } from '@/api/client';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { cancelPriorityOrderBeforePay } from '@/api/orders';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { getUserProfileOrigin } from '@/store/profile/getUserProfileOrigin';
import { setUserProfileOrigin } from '@/store/profile/profileSlice';
import type { RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';

/** Gives the next car back. The drive screen then opens afresh, with what the customer may book instead. */
export function useCancelPriorityRent({ vehicleId }: PreBookedVehicle, onRefused: () => void) {
  const dispatch = useAppDispatch();
  const store = useStore<RootState>();

  const { run, isRunning } = useAction(
    async () => {
      const answer = await cancelPriorityOrderBeforePay(vehicleId ?? '');
      if (isGoodAnswer(answer) && answer.result !== 'error') return true;
      // The service's yes may be lost on the way. Then the profile tells whether the car is still held.
      await dispatch(getUserProfileOrigin());
      return !store.getState().profile.origin.preBookedVehicle;
    },
    {
      onDone() {
        const { origin } = store.getState().profile;
        dispatch(setUserProfileOrigin({ ...origin, preBookedVehicle: undefined }));
        NavigationService.resetRoot('RentGoing');
      },
      onFailed(problem, _refusal, tell) {
        if (problem === 'offline') tell();
        else onRefused();
      },
    },
  );
  return { cancel: () => void run(), isCancelling: isRunning };
}
