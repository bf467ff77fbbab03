import {
  getNewYearGamePromoParams,
  getNewYearGamePromoPresent,
  getNewYearGameStatusRequest,
  getNewYearStatus,
  uploadNewYearGamePromoDocs,
} from '@/api/newYearGame';
import type { VehicleId } from '@/api/VehicleId';

import { actionTypes } from '../actionTypes';
import { createAppAsyncThunk } from '../createAppAsyncThunk';
import type { RootState } from '../RootState';

const userName = ({ newYearGame }: RootState) => newYearGame.params.userName ?? '';

export const getNewYearGameParams = createAppAsyncThunk(actionTypes.GET_NEW_YEAR_GAME_PARAMS, () =>
  getNewYearGamePromoParams(),
);

export const getGameStatus = createAppAsyncThunk(actionTypes.GET_NEW_YEAR_GAME_STATUS, () =>
  getNewYearGameStatusRequest(),
);

let lastVehicleId: VehicleId;

/** Whether a car takes part in the game, or could. Ends rejected when another car has been asked about since. */
export const getNewYearStatusAction = createAppAsyncThunk(
  actionTypes.GET_NEW_YEAR_GAME_CURRENT_STATUS,
  async (vehicleId: VehicleId) => {
    lastVehicleId = vehicleId;
    const status = await getNewYearStatus(vehicleId);
    if (vehicleId !== lastVehicleId) throw new Error('The answer is about an earlier car.');
    return status;
  },
);

export const getNewYearGamePresent = createAppAsyncThunk(
  actionTypes.GET_NEW_YEAR_GAME_PRESENT,
  (_: void, { getState }) => getNewYearGamePromoPresent(userName(getState())),
);

/** The insurance and the taxpayer number with which a winner claims the prize. */
export const uploadNewYearGameDocs = createAppAsyncThunk(
  actionTypes.UPLOAD_NEW_YEAR_GAME_DOCS,
  ({ snils, inn }: { snils: string; inn: string }, { getState }) =>
    uploadNewYearGamePromoDocs(userName(getState()), snils, inn),
);
