import type { Game } from '../world/Rent.ts';
import { isActive } from '../world/rents.ts';
import { dealerClock } from '../world/rentTerms.ts';
import type { CallRequest, Calls } from './Call.ts';

/** Where the customer stands in the game, in the words of the list of promotions. */
function gameIdent({ status, hasWon }: Game) {
  if (status === 'Complete') return 'newYearGameWinPrize';
  if (hasWon) return 'newYearGameWin';
  return status === 'CanJoin' ? 'newYearGameJoin' : 'newYearGameJoined';
}

export const promotionCalls: Calls = {
  'promo/getPromoUser': ({ account }) =>
    account.rents.flatMap(({ game }) => (game ? [{ promo: 'newYearGame', ident: gameIdent(game) }] : [])),

  // The end of the present rent tells from when the next one can be booked.
  'client/promotion': ({ account: { promotion, rents } }) => {
    const rent = rents.find(isActive);
    return promotion && { ...promotion, ...(rent && { currentSessionEnd: dealerClock(rent, rent.end) }) };
  },

  'promo/getTotalPromoMileages': ({ account, params }: CallRequest<{ product: string }>) =>
    account.bonusMileage[params.product] ?? 0,
};
