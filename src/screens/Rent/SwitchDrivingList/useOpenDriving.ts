import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { setProfileType } from '@/api/client';
import { getDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { DRIVING_STATUSES } from '@/base/rents';
import type { DrivingStatus } from '@/base/rents';
import { TARIFFS_IDS } from '@/base/tariffs';
import { NavigationService } from '@/navigation/NavigationService';
import { useAction } from '@/shared/useAction';
import { clearSessionID, setVehicleID } from '@/store/profile/profileSlice';
import { setRentPhase } from '@/store/profile/setRentPhase';
import { useAppDispatch } from '@/store/useAppDispatch';

import type { DrivingRow } from './loadDrivings';

/** Turns to another rent. Until its screen is known, the application stays with the car it has. */
export function useOpenDriving(payerInHand: Payer) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const [pressed, setPressed] = useState<DrivingRow>();

  /** Whoever reads a document by then stays with the car that they have, and so does its payer. */
  async function prepare(driving: DrivingRow) {
    const found = await findScreen(driving);
    if (!isGoodAnswer(found)) return found;
    if (!navigation.isFocused()) return 'stays';

    await setProfileType(found.payer);
    if (navigation.isFocused()) return found;
    if (found.payer !== payerInHand) await setProfileType(payerInHand);
    return 'stays';
  }

  const { run, isRunning } = useAction(prepare, {
    onDone(found) {
      if (found === 'stays') return;
      const { vehicleID, route } = found;
      dispatch(setVehicleID(vehicleID));
      dispatch(clearSessionID()); // of the rent before
      dispatch(setRentPhase(route === 'RentStart' ? 'waiting' : 'going'));
      NavigationService.resetRoot(route);
    },
  });

  function open(driving: DrivingRow) {
    if (isRunning) return;
    setPressed(driving);
    void run(driving);
  }

  return { open, openingId: isRunning ? pressed?.session_id : undefined };
}

async function findScreen({ vehicle_id: vehicleID, status_session, isAdditionalDriver }: DrivingRow) {
  const driving = await getDriving(vehicleID);
  if (!isGoodAnswer(driving)) return driving;
  // The next part of somebody else's rent is not theirs to wait for.
  const route = getRoute(isAdditionalDriver ? [] : status_session, driving.status_session);
  if (!route) return undefined;
  return { vehicleID, route, payer: getPayer(driving.type_order) };
}

type Payer = 'person' | 'org';

export const getPayer = (tariff: string): Payer => (tariff === TARIFFS_IDS.LEGAL_ENTITY ? 'org' : 'person');

const { CREATED, CHECKING, STARTED, WAIT_HALF_SESSION_START, WAIT_PROLONGED_SESSION_START } =
  DRIVING_STATUSES;

type RentRoute = 'RentStart' | 'RentDamages' | 'RentGoing';

/** An extension that is about to begin goes first, whatever the rent does now. */
function getRoute(announced: DrivingStatus[], current: DrivingStatus): RentRoute | undefined {
  if (announced.includes(WAIT_HALF_SESSION_START) || announced.includes(WAIT_PROLONGED_SESSION_START))
    return 'RentStart';
  if (current === CREATED) return 'RentStart';
  if (current === CHECKING) return 'RentDamages';
  return current === STARTED ? 'RentGoing' : undefined;
}
