import { isGoodAnswer } from '@/api/isGoodAnswer';
import { cancelNewYearPromo, getNewYearPrize, getNewYearStatus, joinNewYearPromo } from '@/api/newYearGame';
import type { VehicleId } from '@/api/VehicleId';
import { NEW_YEAR_GAME_STATUSES_2021 } from '@/base/promotions';

import { createAppAsyncThunk } from '../createAppAsyncThunk';
import { getPromotions } from '../profile/getPromotions';
import { setVehicleID } from '../profile/profileSlice';
import type { AppDispatch } from '../RootState';
import { getGameStatus, getNewYearStatusAction } from './newYearGameActions';

const { CanJoin, Complete, Created, Reject } = NEW_YEAR_GAME_STATUSES_2021;

/** Each action of a player changes how the game stands. */
function reloadGame(dispatch: AppDispatch, vehicleId: VehicleId) {
  void dispatch(getPromotions());
  void dispatch(getNewYearStatusAction(vehicleId));
  void dispatch(getGameStatus());
}

/** Where an answer was lost, the game itself tells whether the request has arrived. */
async function findGame(vehicleId: VehicleId, ...expected: (string | undefined)[]) {
  const game = await getNewYearStatus(vehicleId);
  return isGoodAnswer(game) && expected.includes(game.status) ? game : undefined;
}

type Player = { vehicleId: VehicleId; nickName?: string };

/** Enters a car into the game. It becomes the car in hand, so that its rent opens next. */
export const joinNewYearGame = createAppAsyncThunk(
  'newYearGame/join',
  async ({ vehicleId, nickName }: Player, { dispatch }) => {
    const answer = (await joinNewYearPromo(vehicleId, nickName)) ?? (await findGame(vehicleId, Created));
    if (isGoodAnswer(answer)) {
      dispatch(setVehicleID(vehicleId));
      reloadGame(dispatch, vehicleId);
    }
    return answer;
  },
);

/** Leaves the game, or gives up the prize. */
export const leaveNewYearGame = createAppAsyncThunk(
  'newYearGame/leave',
  async (_: void, { dispatch, getState }) => {
    const { vehicleID } = getState().profile;
    const answer = (await cancelNewYearPromo()) ?? (await findGame(vehicleID, CanJoin, Reject));
    if (isGoodAnswer(answer)) reloadGame(dispatch, vehicleID);
    return answer;
  },
);

/** Where the prize goes, and for whom. It is sent and never stored. */
export type PrizeClaim = { snils: string; inn: string; address: string; city: string };

/** Claims the prize, once. */
export const claimNewYearPrize = createAppAsyncThunk(
  'newYearGame/claimPrize',
  async ({ snils, inn, address, city }: PrizeClaim, { dispatch, getState }) => {
    const { vehicleID } = getState().profile;
    const answer =
      (await getNewYearPrize(snils, inn, address, city)) ?? (await findGame(vehicleID, Complete));
    if (isGoodAnswer(answer)) reloadGame(dispatch, vehicleID);
    return answer;
  },
);
