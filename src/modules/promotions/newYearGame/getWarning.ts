import type { NewYearGameStatus } from '@/api/newYearGame';
import { NEW_YEAR_GAME_DRIVER_STATUSES, NEW_YEAR_GAME_SESSION_STATUSES } from '@/base/promotions';
import type { LocaleKey } from '@packages/localisation';

export type GameWarning = {
  /** The parts of one sentence. Every second one is bold. */
  texts: LocaleKey[];
  /** The game has broken off. */
  isFinal: boolean;
};

const { STARTED, BREAK } = NEW_YEAR_GAME_SESSION_STATUSES;
const { WANT_TO_VAVOVA, BAD_DRIVER } = NEW_YEAR_GAME_DRIVER_STATUSES;

/** What puts the game at risk today, or has ended it. */
export function getWarning(
  statusGame: NewYearGameStatus['statusGame'],
  driverStatus: NewYearGameStatus['driverStatus'],
): GameWarning | undefined {
  if (statusGame === STARTED && driverStatus === WANT_TO_VAVOVA)
    return { texts: ['new_year_game_small_mileage', 'new_year_game_small_mileage_2'], isFinal: false };
  if (statusGame !== BREAK) return undefined;
  return {
    texts:
      driverStatus === BAD_DRIVER
        ? ['new_year_game_bad_driver_1', 'new_year_game_bad_driver_2', 'new_year_game_bad_driver_3']
        : ['new_year_game_small_mileage_end_game'],
    isFinal: true,
  };
}
