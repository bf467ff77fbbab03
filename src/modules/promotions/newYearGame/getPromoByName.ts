/*
 * Maps a promotion and the customer's standing in it to the component that draws it.
 * `PromotionCards` looks up each entry here and skips those that give undefined.
 */
import type { FunctionComponent } from 'react';

import { NEW_YEAR_GAME_STATUSES_2021, PROMOTIONS } from '@/base/promotions';

import { NewYearGame } from './NewYearGame';
import type { NewYearGameProps } from './NewYearGame';
import { NewYearGameEnd } from './NewYearGameEnd';
import { RentNewYearGameActive } from './RentNewYearGameActive';

type PromoCard = {
  /** Where the customer stands in the promotion. */
  idents: string[];
  navigateTo?: NewYearGameProps['navigateTo'];
  Card: FunctionComponent<NewYearGameProps>;
};

const { CanJoin, Created, WaitCompletion, Reject } = NEW_YEAR_GAME_STATUSES_2021;

/**
 * The first entry whose `idents` include the standing wins, so keep the lists apart. `Reject`
 * gives `NewYearGameEnd`; a standing in no list gives no card.
 */
const cards: Record<string, PromoCard[] | undefined> = {
  [PROMOTIONS.NEW_YEAR_GAME]: [
    { idents: [CanJoin], navigateTo: 'NewYearGameAccept', Card: NewYearGame },
    { idents: [Created], Card: RentNewYearGameActive },
    { idents: [WaitCompletion, Reject], Card: NewYearGameEnd },
  ],
};

/** The card of a promotion. Most promotions have none. */
export const getPromoByName = (promo: string, ident: string) =>
  cards[promo]?.find(({ idents }) => idents.includes(ident));
