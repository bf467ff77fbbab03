/*
 * Lays out the promotion cards in one column. The store's list and an entry built from `game` are
 * merged, `getPromoByName` picks a component for each, and entries without one drop out. Until
 * `game` is known, an `AwaitedCard` stands in for all of them.
 */
import { StyleSheet, View } from 'react-native';

import { NEW_YEAR_GAME_STATUSES_2021, PROMOTIONS } from '@/base/promotions';
import { useAppSelector } from '@/store/useAppSelector';
import { scaleVertical } from '@packages/scaling';
import { PressGuard } from '@platform/PressGuard';

import { AwaitedCard } from './AwaitedCard';
import { CLOSE_TO_CAR } from './cardSizes';
import { getPromoByName } from './getPromoByName';

type PromotionCardsProps = {
  /** Where the customer stands in the game, from their list of promotions. */
  ident: string;
  /** Where the car stands in it, once that is known. */
  game?: { status: string; isNew: boolean; hasGiftToClaim: boolean };
  sessionParams: { simId: string; vehicleId: number };
};

/** A card for each promotion, the game's last. */
export function PromotionCards({ ident, game, sessionParams }: PromotionCardsProps) {
  const promotions = useAppSelector(({ profile }) => profile.promotions);
  if (!game) return <AwaitedCard ident={ident} />;

  const { status, isNew, hasGiftToClaim } = game;
  // A status outside the table hides the other promotions too, not just the game.
  if (!Object.hasOwn(NEW_YEAR_GAME_STATUSES_2021, status)) return null;

  const { CanJoin } = NEW_YEAR_GAME_STATUSES_2021;
  // `ident` chooses the card, while `joinPromo` keeps to the real status. With status `Created`
  // and a gift to claim, `ident` becomes `CanJoin`, so `NewYearGame` is drawn, yet `joinPromo` is
  // false.
  const ownGame = {
    promo: PROMOTIONS.NEW_YEAR_GAME,
    ident: hasGiftToClaim ? CanJoin : status,
    joinPromo: status === CanJoin,
    isNew,
    vehicleId: sessionParams.vehicleId,
  };
  // Compares `ident` alone, so the list's own entry for the same standing doesn't give a second
  // card with the same key.
  const others = promotions.filter((promotion) => promotion.ident !== ownGame.ident);
  const cards = [...others, ownGame].flatMap((promotion) => {
    const card = getPromoByName(promotion.promo, promotion.ident);
    return card ? [{ ...card, promotion }] : [];
  });
  if (!cards.length) return null;
  return (
    <>
      <View style={styles.column}>
        {cards.map(({ Card, navigateTo, promotion }) => (
          <Card
            key={`${promotion.promo} ${promotion.ident}`}
            navigateTo={navigateTo}
            sessionParams={sessionParams}
            {...promotion}
          />
        ))}
      </View>
      <PressGuard />
    </>
  );
}

const styles = StyleSheet.create({ column: { ...CLOSE_TO_CAR, gap: scaleVertical(16) } });
