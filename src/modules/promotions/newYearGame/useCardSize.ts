/*
 * Gives the room a game card needs, from one table that holds the statuses of both sets.
 */
import type { ViewStyle } from 'react-native';

import { NEW_YEAR_GAME_STATUSES, NEW_YEAR_GAME_STATUSES_2021 } from '@/base/promotions';
import { useAppSelector } from '@/store/useAppSelector';

import { ACTIVE_CARD_SIZE, BANNER_SIZE, LOST_CARD_SIZE, WON_CARD_SIZE } from './cardSizes';

const { JOIN, JOINED, BREAK, WIN } = NEW_YEAR_GAME_STATUSES;
const { CanJoin, Created, WaitCompletion, Reject } = NEW_YEAR_GAME_STATUSES_2021;

const sizes: Record<string, ViewStyle | undefined> = {
  [JOIN]: BANNER_SIZE,
  [JOINED]: ACTIVE_CARD_SIZE,
  [BREAK]: ACTIVE_CARD_SIZE,
  [WIN]: WON_CARD_SIZE,
  [CanJoin]: BANNER_SIZE,
  [Created]: ACTIVE_CARD_SIZE,
  [WaitCompletion]: WON_CARD_SIZE,
  [Reject]: LOST_CARD_SIZE,
};

/** How large the game's card is. Nothing when none is to come. */
export function useCardSize(ident: string): ViewStyle | undefined {
  const status = useAppSelector(({ newYearGame }) => newYearGame.current_status?.status);
  // The status in the store goes before `ident`. With `WIN` there and `Created` passed in, the
  // size is `WON_CARD_SIZE`; a status missing from the table gives undefined, without trying
  // `ident`.
  return sizes[status ?? ident];
}
