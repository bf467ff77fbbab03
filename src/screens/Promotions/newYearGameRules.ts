import type { NewYearGameDayStatistic } from '@/api/newYearGame';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { TextFontKey } from '@/base/look/velmoraTextFont';
import { NEW_YEAR_GAME_VIOLATE_STATUSES } from '@/base/promotions';

// The rating's rows. The separator is its first row, which names the columns.

/** The background. `isTop`: one of the first ten. */
export function getColorRatingItem(isSeparator: boolean, isEvenPlace: boolean, isTop: boolean): string {
  if (isSeparator) return APP_COLORS.VERY_LIGHT_PINK;
  if (!isEvenPlace) return 'transparent';
  return isTop ? APP_COLORS.LIGHT_BLUE_2 : APP_COLORS.VERY_LIGHT_PINK;
}

/** `checkUser`: the customer's own row. */
export const getFontRatingItem = (checkUser: boolean, isSeparator: boolean): TextFontKey =>
  checkUser || isSeparator ? 'VelmoraSansTextBold' : 'VelmoraSansTextRegular';

export function getFontColorRatingItem(isSeparator: boolean, checkUser: boolean): string {
  if (isSeparator) return APP_COLORS.VELMORA_BLUE;
  return checkUser ? APP_COLORS.GREEN_CYAN : APP_COLORS.VELMORA_DARK_GREY;
}

type ViolationFlags = NonNullable<NewYearGameDayStatistic['violation']>[number]['violations'];

/** What went wrong at one place of a track, always in the same order. */
export const getIdentifiedViolations = (violations: ViolationFlags) =>
  Object.values(NEW_YEAR_GAME_VIOLATE_STATUSES).filter((violation) => violations?.[violation] === 1);
