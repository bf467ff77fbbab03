import { useStore } from 'react-redux';

import { getDriving, startSession } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { DRIVING_STATUSES } from '@/base/rents';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';

/** Starts the rent whose car has been inspected. There is no way back from the congratulations. */
export function useStartSession() {
  const { getState } = useStore<RootState>();
  const vehicleID = useAppSelector((state) => state.profile.vehicleID);
  return useAction(async () => {
    const answer = await start(vehicleID);
    // Whoever has gone back to the inspection by then has taken the car all the same, but not another one.
    const page = NavigationService.getState()?.routes.at(-1)?.name;
    const isInHand = getState().profile.vehicleID === vehicleID;
    if (answer === true && isInHand && (page === 'RentStartAgreement' || page === 'RentDamages'))
      NavigationService.resetRoot('Congratulations');
    return answer;
  });
}

async function start(vehicleID: VehicleId) {
  const answer = await startSession(vehicleID);
  if (isGoodAnswer(answer) && answer.session) return true;

  // The rent may have started although its answer was lost. A second start would be refused for ever.
  const driving = await getDriving(vehicleID);
  if (isGoodAnswer(driving) && driving.status_session === DRIVING_STATUSES.STARTED) return true;
  return isGoodAnswer(answer) ? false : answer;
}
