/*
 * Stores what the backend tells about the New Year game and what the player has pressed on its
 * map. The thunks ask, and the reducer takes their fulfilled answers, putting most of them in
 * place as they are once `isGoodAnswer` accepts them. The status of a car is the exception: it is
 * written even after a bad answer, and it can also reset the prize. A rejected thunk changes
 * nothing here, which is how an answer about an earlier car is dropped.
 */
import { createAction, createReducer } from '@reduxjs/toolkit';

import { isGoodAnswer } from '@/api/isGoodAnswer';
import type {
  NewYearGameCurrentStatus,
  NewYearGameParams,
  NewYearGamePresent,
  NewYearGameStatus,
} from '@/api/newYearGame';
import {
  NEW_YEAR_GAME_DRIVER_STATUSES,
  NEW_YEAR_GAME_SESSION_STATUSES,
  NEW_YEAR_GAME_STATUSES_2021,
} from '@/base/promotions';
import type { NEW_YEAR_GAME_VIOLATE_STATUSES } from '@/base/promotions';
import type { ValueOf } from '@/base/ValueOf';

import { actionTypes } from '../actionTypes';
import { become } from '../cases';
import {
  getGameStatus,
  getNewYearGameParams,
  getNewYearGamePresent,
  getNewYearStatusAction,
  uploadNewYearGameDocs,
} from './newYearGameActions';
import { claimNewYearPrize } from './playerActions';

type Id = string | number;
type Violation = ValueOf<typeof NEW_YEAR_GAME_VIOLATE_STATUSES>;

export type NewYearGameState = {
  /** The player's standing. */
  status: Omit<NewYearGameStatus, 'userName'> & { userName: string | null };
  /** The player's name and car, as soon as they are known. */
  params: { [Field in keyof NewYearGameParams]: NewYearGameParams[Field] | null };
  /**
   * Filled by the request for the present and by the upload of documents; a successful claim
   * changes only `docsUploaded`.
   */
  present: NewYearGamePresent;
  /** The pressed marker or cluster, and every violation under it. */
  map: { violationIdSelected: Id | null; violationsSelected: Violation[]; violationsIdsSelected: Id[] };
  /** Whether the customer's car takes part. */
  current_status: (Partial<NewYearGameCurrentStatus> & { isCanJoin: boolean }) | null;
};

/**
 * `current_status` is null until the first answer about a car has been handled. After that it is
 * an object, even if the call failed, so null means that nothing is known yet.
 */
export const newYearGameInitialState: NewYearGameState = {
  status: {
    userName: null,
    currentDay: 0,
    gameStart: 0,
    currentPoint: 0,
    totalPoint: 0,
    currentRating: 0,
    totalDrivers: 0,
    driverStatus: NEW_YEAR_GAME_DRIVER_STATUSES.GREAT_DRIVER,
    progressPoint: 5,
    statusGame: NEW_YEAR_GAME_SESSION_STATUSES.STARTED,
  },
  params: { userName: null, sim_id: null },
  present: { hasPrize: false, docsUploaded: false, prize: '' },
  map: { violationIdSelected: null, violationsSelected: [], violationsIdsSelected: [] },
  current_status: null,
};

/** @public Nothing sends these: new answers take the place of the old ones. */
export const clearNewYearGameParams = createAction(actionTypes.CLEAR_NEW_YEAR_GAME_PARAMS),
  clearNewYearGameStatus = createAction(actionTypes.CLEAR_NEW_YEAR_GAME_STATUS),
  clearNewYearGamePresent = createAction(actionTypes.CLEAR_NEW_YEAR_GAME_PRESENT);
/**
 * The three parts of the map selection are set and cleared one by one. Clearing the pressed id
 * leaves both lists of violations as they were, so forgetting the whole selection takes three
 * actions.
 */
export const setNewYearGameMapViolationIdSelected = createAction<Id>(
  actionTypes.SET_NEW_YEAR_GAME_MAP_VIOLATION_ID_SELECTED,
);
export const clearNewYearGameMapViolationIdSelected = createAction(
  actionTypes.CLEAR_NEW_YEAR_GAME_MAP_VIOLATION_ID_SELECTED,
);
export const setNewYearGameMapViolationsSelected = createAction<Violation[]>(
  actionTypes.SET_NEW_YEAR_GAME_MAP_VIOLATIONS_SELECTED,
);
export const clearNewYearGameMapViolationsSelected = createAction(
  actionTypes.CLEAR_NEW_YEAR_GAME_MAP_VIOLATIONS_SELECTED,
);
export const setNewYearGameMapViolationsIdsSelected = createAction<Id[]>(
  actionTypes.SET_NEW_YEAR_GAME_MAP_VIOLATIONS_IDS_SELECTED,
);
export const clearNewYearGameMapViolationsIdsSelected = createAction(
  actionTypes.CLEAR_NEW_YEAR_GAME_MAP_VIOLATIONS_IDS_SELECTED,
);

/**
 * The initial parts double as the values to which the reducer returns when something is cleared.
 */
const { status, params, present, map } = newYearGameInitialState;
const { CanJoin, Reject } = NEW_YEAR_GAME_STATUSES_2021;

// A call that failed leaves what the player has seen so far, but offers nobody to join.
export const newYearGameReducer = createReducer(newYearGameInitialState, (builder) =>
  builder
    .addCase(clearNewYearGameParams, become({ params }))
    .addCase(clearNewYearGameStatus, become({ status }))
    .addCase(clearNewYearGamePresent, become({ present }))
    .addCase(setNewYearGameMapViolationIdSelected, (state, { payload }) => {
      state.map.violationIdSelected = payload;
    })
    .addCase(clearNewYearGameMapViolationIdSelected, (state) => {
      // The other fields of `map` stay, which is why the field is assigned instead of the whole
      // `map`.
      state.map.violationIdSelected = map.violationIdSelected;
    })
    .addCase(setNewYearGameMapViolationsSelected, (state, { payload }) => {
      state.map.violationsSelected = payload;
    })
    .addCase(clearNewYearGameMapViolationsSelected, (state) => {
      state.map.violationsSelected = map.violationsSelected;
    })
    .addCase(setNewYearGameMapViolationsIdsSelected, (state, { payload }) => {
      state.map.violationsIdsSelected = payload;
    })
    .addCase(clearNewYearGameMapViolationsIdsSelected, (state) => {
      state.map.violationsIdsSelected = map.violationsIdsSelected;
    })
    .addCase(getNewYearGameParams.fulfilled, (state, { payload }) => {
      // The answer replaces the record and is not merged into it, so a field that the answer lacks
      // does not survive from before.
      if (isGoodAnswer(payload)) state.params = payload;
    })
    .addCase(getGameStatus.fulfilled, (state, { payload }) => {
      if (isGoodAnswer(payload)) state.status = payload;
    })
    .addCase(getNewYearStatusAction.fulfilled, (state, { payload }) => {
      // A bad answer becomes undefined. Spreading that adds no fields, and the result is `{
      // isCanJoin: false }`: the status of the previous answer is gone as well. A good answer with
      // the status 'Complete' gives `{ status: 'Complete', isCanJoin: false }`.
      const answer = isGoodAnswer(payload) ? payload : undefined;
      // `isCanJoin` stands after the spread, so it is computed here whatever the answer contains.
      state.current_status = {
        ...answer,
        isCanJoin: answer?.status === CanJoin,
      };
      // The next game has a prize of its own. A new driver claims theirs before it has begun.
      if (answer?.status === CanJoin || answer?.status === Reject) state.present = present;
    })
    .addCase(getNewYearGamePresent.fulfilled, storePresent)
    .addCase(uploadNewYearGameDocs.fulfilled, storePresent)
    .addCase(claimNewYearPrize.fulfilled, (state, { payload }) => {
      // The prize itself stays as it was. The thunk also reloads the status of the car, and that
      // undoes this mark only if the answer is `CanJoin` or `Reject`.
      if (isGoodAnswer(payload)) state.present.docsUploaded = true;
    }),
);

/**
 * Shared by two thunks, whose answers both describe the present. As a function declaration it is
 * hoisted, so the reducer above can already use it.
 */
function storePresent(state: NewYearGameState, { payload }: { payload: unknown }) {
  // The cast is not checked while running: both requests have to answer with a complete present,
  // since it replaces the old one.
  if (isGoodAnswer(payload)) state.present = payload as NewYearGamePresent;
}
