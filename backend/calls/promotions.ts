import type { Game } from '../world/Rent.ts';
import type { CallRequest, Calls } from './Call.ts';

/** Where the customer stands in the game, in the words of the list of promotions. */
function gameIdent({ status, hasWon }: Game) {
  if (hasWon) return 'newYearGameWin';
  return status === 'CanJoin' ? 'newYearGameJoin' : 'newYearGameJoined';
}

export const promotionCalls: Calls = {
  'promo/getPromoUser': ({ account }) =>
    account.rents.flatMap(({ game }) => (game ? [{ promo: 'newYearGame', ident: gameIdent(game) }] : [])),

  'client/promotion': ({ account }) => account.promotion,

  'promo/getTotalPromoMileages': ({ account, params }: CallRequest<{ product: string }>) =>
    account.bonusMileage[params.product] ?? 0,
};
