import { ownNames } from './ownNames';
import type { ValueOf } from './ValueOf';

/** `promo` of the user's promotions. */
export const PROMOTIONS = { NEW_YEAR_GAME: 'newYearGame' } as const;

/** What a year promotion gives, `name` of a benefit. */
export const BENEFIT_TYPES = ownNames('DAYS', 'MILEAGE');
export type BenefitType = ValueOf<typeof BENEFIT_TYPES>;

/** Levels of the year promotion, by the time spent with the service. */
export const YEAR_PROMOTION_TYPES = {
  HALF_YEAR_TOGETHER: 'HalfYearTogetherPromo',
  FIRST_YEAR_TOGETHER: 'FirstYearTogetherPromo',
  YEAR_AND_A_HALF_TOGETHER: 'YearAndAHalfTogetherPromo',
  SECOND_YEAR_TOGETHER: 'SecondYearTogetherPromo',
  YEAR_TOGETHER: 'YearTogetherPromo',
} as const;
export type YearPromotionType = ValueOf<typeof YEAR_PROMOTION_TYPES>;

/** Whether the level stands for more than half a year with the service. */
export const getIsYearPromotionMoreThenHalfYear = (type: string | null | undefined): boolean =>
  Boolean(type) && type !== YEAR_PROMOTION_TYPES.HALF_YEAR_TOGETHER;

/** @public The summer promotion is over: nobody gets its mileage any more. */
export const isDriveSummerWithCarvestaPromoFinished = () => true;

/** Where a user stands in the New Year game, `ident` of the game's promotion. */
export const NEW_YEAR_GAME_STATUSES = {
  JOIN: 'newYearGameJoin',
  OUT_SESSION: 'newYearGameOutSession',
  EARLY_SESSIONS: 'newYearGameErlySessions',
  JOINED: 'newYearGameJoined',
  BREAK: 'newYearGameBreak',
  WIN: 'newYearGameWin',
  WIN_PRICE: 'newYearGameWinPrize',
} as const;

const { JOINED, BREAK, WIN, WIN_PRICE } = NEW_YEAR_GAME_STATUSES;
const players: string[] = [JOINED, BREAK, WIN, WIN_PRICE];

/** Whether the user has joined the New Year game, however it went since. */
export const getIsPlayer = (ident: string | undefined) => players.includes(ident ?? '');

export const NEW_YEAR_GAME_SESSION_STATUSES = ownNames('AWAIT', 'STARTED', 'BREAK', 'WIN', 'FINISHED');

export const NEW_YEAR_GAME_DRIVER_STATUSES = {
  WANT_TO_VAVOVA: 'want_to_vavova',
  GREAT_DRIVER: 'great_driver',
  GOOD_DRIVER: 'good_driver',
  BAD_DRIVER: 'bad_driver',
} as const;

export const NEW_YEAR_GAME_VIOLATE_STATUSES = {
  SHARP_TURN_LEFT: 'sharpTurnLeft',
  SHARP_TURN_RIGHT: 'sharpTurnRight',
  SHARP_ACCELERATION: 'sharpAcceleration',
  SHARP_BRAKING: 'sharpBraking',
  HIGH_SPEED: 'highSpeed',
  OFF_ROAD_SENSOR: 'offRoadSensor',
} as const;

/** Answers of the game's status call for a car. */
export const NEW_YEAR_GAME_STATUSES_2021 = ownNames(
  'Created',
  'Reject',
  'WaitCompletion',
  'Complete',
  'CanJoin',
);
