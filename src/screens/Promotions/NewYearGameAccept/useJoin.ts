import { useEffect, useEffectEvent, useState } from 'react';

import { getActiveDrivingsNewYear } from '@/api/driving';
import type { ActiveDriving } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { VehicleId } from '@/api/VehicleId';
import { getIsPlayer, NEW_YEAR_GAME_STATUSES, NEW_YEAR_GAME_STATUSES_2021 } from '@/base/promotions';
import type { ScreenProps } from '@/base/ScreenProps';
import { useAction } from '@/shared/useAction';
import { selectIsAuthorized } from '@/store/auth/authSlice';
import { useAppSelector } from '@/store/useAppSelector';
import { afterInteractions } from '@platform/afterInteractions';

/** What a player is asked for: a car when several may play, then a name. */
type Step = 'car' | 'name';

/** The steps into the game. They begin by themselves with `needCheckAccess`. */
export function useJoin({ navigation, route }: ScreenProps<'NewYearGameAccept'>) {
  const { sessionParams, needCheckAccess = false } = route.params ?? {};
  const isAuthorized = useAppSelector(selectIsAuthorized);
  const isPlayer = useAppSelector(({ profile }) => getIsPlayer(profile.promotionNewYearGame?.ident));
  const carStatus = useAppSelector((state) => state.newYearGame.current_status?.status);
  const [availableSessions, setAvailableSessions] = useState<ActiveDriving[]>();
  const status = availableSessions?.length === 0 ? NEW_YEAR_GAME_STATUSES.OUT_SESSION : carStatus;
  // Whoever has just signed in comes without a car. Whether one may play turns out when it is looked for.
  const mayJoin = !status || status === NEW_YEAR_GAME_STATUSES_2021.CanJoin;
  const [vehicleId, setVehicleId] = useState<VehicleId | undefined>(
    sessionParams?.simId ? sessionParams.vehicleId : undefined,
  );
  const [step, setStep] = useState<Step>();

  function selectCar(id: VehicleId) {
    setVehicleId(id);
    setStep('name');
  }

  const { run: findCar, isRunning: isFindingCar } = useAction(getPlayableRents, {
    onDone(rents) {
      setAvailableSessions(rents);
      if (rents.length > 1) setStep('car');
      else if (rents.length) selectCar(rents[0].vehicle_id);
    },
  });

  function join() {
    if (!mayJoin) return;
    // A player who has just signed in needs no second entry.
    if (isPlayer && !carStatus) navigation.replace('NewYearGameHandler');
    else if (vehicleId) setStep('name');
    else void findCar();
  }

  const joinByItself = useEffectEvent(join);
  useEffect(() => {
    if (needCheckAccess && isAuthorized && mayJoin) return afterInteractions(joinByItself);
  }, [needCheckAccess, isAuthorized, mayJoin]);

  return {
    status,
    mayJoin,
    join,
    isFindingCar,
    step,
    leave: () => setStep(undefined),
    availableSessions,
    selectCar,
    vehicleId,
  };
}

/** Only a car with a telematics unit can be judged. Where no rented one has it, the entry fails: there are rents. */
async function getPlayableRents() {
  const rents = await getActiveDrivingsNewYear();
  if (!isGoodAnswer(rents) || !rents.length) return rents;
  const playable = rents.filter(({ sim_id }) => sim_id);
  return playable.length ? playable : undefined;
}
