/*
 * Decides which screen a customer coming from outside should see and replaces itself with it,
 * showing a loading state meanwhile. The decision is a question asked through useAnswer: it reads
 * the store, for a player also asks the server for the playing car, and returns a target. An
 * effect then carries the target out, so the search itself does not navigate.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';

import { getActiveDrivings } from '@/api/driving';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import type { NewYearGameParams } from '@/api/newYearGame';
import { getIsPlayer, NEW_YEAR_GAME_STATUSES } from '@/base/promotions';
import type { ScreenProps } from '@/base/ScreenProps';
import { Loading } from '@/shared/Loading';
import { useAnswer } from '@/shared/useAnswer';
import { getNewYearGameParams } from '@/store/newYearGame/newYearGameActions';
import { setVehicleID } from '@/store/profile/profileSlice';
import type { AppDispatch, RootState } from '@/store/RootState';
import { useAppDispatch } from '@/store/useAppDispatch';

/** The way into the game from outside: makes way for the screen that fits the customer. */
export function NewYearGameHandler({ navigation }: ScreenProps<'NewYearGameHandler'>) {
  const dispatch = useAppDispatch();
  // The store is taken as a whole instead of through a selector: the state is read when the
  // question is asked, and later changes to it do not start the search again.
  const store = useStore<RootState>();
  const { answer: target, ...loading } = useAnswer(
    () => findTarget(store.getState(), dispatch),
    [store, dispatch],
  );

  useEffect(() => {
    if (!target) return;
    // The car is set before the screen changes, so the rent opens with the playing car as the
    // current one. Without a car in the target the current one stays.
    if (target.vehicleID) dispatch(setVehicleID(target.vehicleID));
    navigation.replace(target.route);
  }, [target, dispatch, navigation]);

  return <Loading {...loading} />;
}

type Target = { route: 'NewYearGameAccept' | 'RentGoing' | 'SwitchDrivingList'; vehicleID?: number };

/**
 * Guests and those not yet joined go to the entry page. A player whose car is found goes to the
 * rent, anyone else to the list of rents; an unknown or missing ident ends there too.
 */
async function findTarget({ auth, profile }: RootState, dispatch: AppDispatch): Promise<Target> {
  const ident = profile.promotionNewYearGame?.ident ?? '';
  if (!auth.isAuthorized || notJoined.includes(ident)) return { route: 'NewYearGameAccept' };

  const vehicleID = getIsPlayer(ident) ? await findPlayingCar(dispatch) : undefined;
  return vehicleID ? { route: 'RentGoing', vehicleID } : { route: 'SwitchDrivingList' };
}

/**
 * Matches the SIM of the game with the active rents: sim2 among cars 1 to 3 gives car 2. A failed
 * answer, a missing SIM or a rent that has ended gives undefined, and the caller falls back to the
 * list.
 */
async function findPlayingCar(dispatch: AppDispatch) {
  const { payload } = await dispatch(getNewYearGameParams());
  const simId = isGoodAnswer(payload) ? (payload as NewYearGameParams).sim_id : undefined;
  // Without a SIM there is nothing to match, so the rents are not asked for.
  const drivings = simId && (await getActiveDrivings());
  return Array.isArray(drivings) ? drivings.find(({ sim_id }) => sim_id === simId)?.vehicle_id : undefined;
}

const { JOIN, EARLY_SESSIONS, OUT_SESSION } = NEW_YEAR_GAME_STATUSES;
/**
 * The two declined statuses belong here as well, because the entry page is where the reason is
 * explained.
 */
const notJoined: string[] = [JOIN, EARLY_SESSIONS, OUT_SESSION];
