import { useEffect, useEffectEvent, useState } from 'react';

import { getActiveDrivingsNewYear } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import type { RouteParams } from '@/base/ScreenProps';
import { useAction } from '@/shared/useAction';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { afterInteractions } from '@platform/afterInteractions';

/** What a player is asked for: a car when several may play, then a name. */
type Step = 'car' | 'name';

/** The steps into the game. They begin by themselves with `needCheckAccess`. */
export function useJoin({ sessionParams, needCheckAccess = false }: RouteParams['NewYearGameAccept'] = {}) {
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const mayJoin = useAppSelector((state) => state.newYearGame.current_status?.isCanJoin ?? false);
  const [vehicleId, setVehicleId] = useState<VehicleId | undefined>(
    sessionParams?.simId ? sessionParams.vehicleId : undefined,
  );
  const [availableSessions, setAvailableSessions] = useState<ActiveDriving[]>([]);
  const [step, setStep] = useState<Step>();

  function selectCar(id: VehicleId) {
    setVehicleId(id);
    setStep('name');
  }

  const { run: findCar, isRunning: isFindingCar } = useAction(getPlayableRents, {
    onDone(rents) {
      setAvailableSessions(rents);
      if (rents.length === 1) selectCar(rents[0].vehicle_id);
      else setStep('car');
    },
  });

  function join() {
    if (!mayJoin) return;
    if (vehicleId) setStep('name');
    else void findCar();
  }

  const joinByItself = useEffectEvent(join);
  useEffect(() => {
    if (needCheckAccess && isAuthorized && mayJoin) return afterInteractions(joinByItself);
  }, [needCheckAccess, isAuthorized, mayJoin]);

  return {
    join,
    isFindingCar,
    step,
    leave: () => setStep(undefined),
    availableSessions,
    selectCar,
    vehicleId,
  };
}

/** Only a car with a telematics unit can be judged. Without one there is nothing to join with. */
async function getPlayableRents() {
  const rents = await getActiveDrivingsNewYear();
  if (!isGoodAnswer(rents)) return rents;
  const playable = rents.filter(({ sim_id }) => sim_id);
  return playable.length ? playable : undefined;
}
