/*
 * Runs a seasonal driving game: joining, status, daily statistics, rating and prizes. The calls
 * are split between endpoints under `PROMO`, reached by `fetchApi` and `sendApi`, and endpoints
 * under `new-year-game/` of the telematics service, reached by `fetchMTA` and `manageMTA`. The
 * `fetch` variants wait for a network, while the `send` and `manage` ones fail at once without it.
 * Failures come back as values and pass the converters unchanged, so a caller has to check an
 * answer before using it.
 */
import type {
  NEW_YEAR_GAME_DRIVER_STATUSES,
  NEW_YEAR_GAME_SESSION_STATUSES,
  NEW_YEAR_GAME_VIOLATE_STATUSES,
} from '@/base/promotions';
import type { ValueOf } from '@/base/ValueOf';

import { fetchApi, sendApi } from './fetchApi';
import { fetchApiList } from './fetchApiList';
import { fetchMTA, manageMTA } from './manageMTA';
import { withNumbers, withTexts, withZeros } from './normalise';
import { toPathSegment } from './urlParts';
import type { VehicleId } from './VehicleId';

type DriverStatus = ValueOf<typeof NEW_YEAR_GAME_DRIVER_STATUSES>;

export type NewYearGameParams = {
  /** The player's name in the game. */
  userName?: string;
  /** The telematics unit of the playing car. */
  sim_id?: string;
};

export type NewYearGameStatus = {
  userName: string;
  /** From 1. */
  currentDay: number;
  /** Unix seconds. */
  gameStart: number;
  currentPoint: number;
  totalPoint: number;
  currentRating: number;
  totalDrivers: number;
  driverStatus: DriverStatus;
  /** The position on the rating bar, up to 5. */
  progressPoint: number;
  statusGame: ValueOf<typeof NEW_YEAR_GAME_SESSION_STATUSES>;
  prizesCount?: number;
};

/** Mostly a `NEW_YEAR_GAME_STATUSES_2021` value. */
export type NewYearGameCurrentStatus = { status?: string };

export type NewYearGamePresent = { hasPrize?: boolean; docsUploaded?: boolean; prize?: string };

type TrackPoint = { lat: number; lng: number };

/** One day of driving. */
export type NewYearGameDayStatistic = {
  track?: TrackPoint[];
  violation?: (TrackPoint & {
    violations?: Partial<Record<ValueOf<typeof NEW_YEAR_GAME_VIOLATE_STATUSES>, 0 | 1>>;
  })[];
  dayPoint?: number;
  driverStatus?: DriverStatus;
  progressPoint?: number;
  userDays?: unknown[];
};

/** `checkUser` marks the customer's own row. The order is the rating. */
export type NewYearGameRatingRow = { name: string; points: number; checkUser?: boolean };

/**
 * In the requests built on this path `method` names the endpoint, not the HTTP verb; `manageMTA`
 * takes the verb as its second argument.
 */
const PROMO = 'nest-carvesta/new-year-promo';

export const getNewYearStatus = (vehicleId: VehicleId) =>
  fetchApi<NewYearGameCurrentStatus>({ method: `${PROMO}/check-status/${toPathSegment(vehicleId)}` });

export const getIsNewDriverRequest = (vehicleId: VehicleId) =>
  fetchApi<{ newUser?: boolean }>({ method: `${PROMO}/check-flow/${toPathSegment(vehicleId)}` });

/** A failure means that the name is taken or not allowed. */
export const checkNickName = (nickName: string) =>
  fetchApi({ method: `${PROMO}/check-nickName/${toPathSegment(nickName)}` });

/**
 * An empty `nickName` is falsy, so the spread adds nothing and the field is left out instead of
 * being sent as "".
 */
export const joinNewYearPromo = (vehicleId: VehicleId, nickName = '') =>
  sendApi({ method: `${PROMO}/join`, ...(nickName && { nickName }), vehicleId });

/**
 * The two converters differ where the server has no value: a `currentPoint` of null becomes 0,
 * while an empty `prizesCount` stays empty. A text such as "12" becomes 12 in both. A field that
 * is absent altogether is not added, not even by `withZeros`.
 */
export const getNewYearGameStatusRequest = () =>
  fetchApi<NewYearGameStatus>({ method: `${PROMO}/game-status` })
    .then(
      withNumbers('currentDay', 'gameStart', 'currentRating', 'totalDrivers', 'progressPoint', 'prizesCount'),
    )
    .then(withZeros('currentPoint', 'totalPoint'));

/**
 * The names match at any depth, so `lat` and `lng` are converted in each point of `track` and
 * `violation` too. The day is sent as a text: 3 goes out as "3".
 */
export const getNewYearMapStatisticRequest = (day: number) =>
  fetchApi<NewYearGameDayStatistic>({ method: `${PROMO}/get-statistic`, day: String(day) }).then(
    withNumbers('lat', 'lng', 'dayPoint', 'progressPoint'),
  );

/**
 * Rows without `points` are left out, and the others keep the server's order, which is the rating.
 * If no row has them, the answer is undefined rather than an empty list.
 */
export const getNewYearDriversTop = () =>
  fetchApiList<NewYearGameRatingRow>({ method: `${PROMO}/drivers-top` }, 'points').then(
    withNumbers('points'),
  );

/** An empty answer means that the customer has not won. */
export const checkIsWin = () => fetchApi<boolean>({ method: `${PROMO}/check-vin` });

export const getNewYearPrize = (snils: string, inn: string, address: string, city: string) =>
  sendApi({ method: `${PROMO}/get-gift`, snils, inn, address, city });

export const cancelNewYearPromo = () => sendApi({ method: `${PROMO}/cancel-promo` });

/**
 * `sim_id` may come as a number; it is turned into a text, so 123 becomes "123".
 */
export const getNewYearGamePromoParams = () =>
  fetchMTA<NewYearGameParams>('new-year-game/getUser').then(withTexts('sim_id'));

/**
 * A GET by default, yet sent with `manageMTA`, because claiming changes something and must not
 * wait for a network to return.
 */
export const getNewYearGamePromoPresent = (userName: string) =>
  manageMTA<NewYearGamePresent>(`new-year-game/claimPrize/${toPathSegment(userName)}`);

export const uploadNewYearGamePromoDocs = (userName: string, snils: string, inn: string) =>
  manageMTA<NewYearGamePresent>('new-year-game/uploadDocs', 'POST', { userName, snils, inn });

/** The game begins again. */
export const resetNewYearGame = (userName: string) =>
  manageMTA(`new-year-game/reset/${toPathSegment(userName)}`, 'POST');

export const finishNewYearGame = (userName = '') =>
  manageMTA(`new-year-game/finish-game/${toPathSegment(userName)}`, 'POST');
