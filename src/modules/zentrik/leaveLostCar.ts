import { getDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { DRIVING_MESSAGES } from '@/base/rents';
import { NavigationService } from '@/navigation/NavigationService';
import { getRootAppState } from '@/store/getRootAppState';

/**
 * A car refuses whoever has lost it: a removed driver, or one whose owner has ended the rent. Then the drive screen says
 * so, now or when the customer comes back to it.
 */
export async function leaveLostCar(vehicleID = 0): Promise<boolean> {
  const driving = await getDriving(vehicleID);
  const isOver = isGoodAnswer(driving) && driving.message === DRIVING_MESSAGES.SESSION_NOT_FOUND;
  const openRoute = NavigationService.getState()?.routes.at(-1)?.name;
  const isInHand = getRootAppState().profile.vehicleID === vehicleID;
  if (isOver && isInHand && openRoute === 'RentGoing') NavigationService.resetRoot('RentGoing');
  return isOver;
}
