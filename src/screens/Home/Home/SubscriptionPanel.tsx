/*
 * Joins the fixed list of tariffs with the figures that useProductFigures loads and draws a card
 * for each. Presses and the pending tariff go through ProductItemContext, which the cards
 * themselves do not know. A loading problem appears beside the heading while the cards stay, with
 * whatever figures have arrived.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { isCompanyAccepted } from '@/base/accounts';
import { isTariffFreedom, TARIFFS_IDS } from '@/base/tariffs';
import { useIsAtRest } from '@/shared/useIsAtRest';
import { useAppSelector } from '@/store/useAppSelector';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { scaleHorizontal } from '@packages/scaling';

import { ProductItemContext } from '../products/ProductItemContext';
import { ProductItem } from './ProductItem';
import { RetryLine } from './RetryLine';
import { TitleItem } from './TitleItem';
import { useProductFigures } from './useProductFigures';

/** The tariffs, each with its free cars and its lowest price. */
export function SubscriptionPanel() {
  const isAtRest = useIsAtRest(); // the first row comes first
  const { onPressProductItem, pendingItem } = useContext(ProductItemContext);
  const { figures, problem, retry } = useProductFigures();
  // The selector gives a boolean, so other changes of the profile do not draw the panel again.
  const isCompany = useAppSelector(({ profile }) => isCompanyAccepted(profile.origin));

  useEffect(() => void APP_ANALYTIC_EVENTS.catalogue_page_shown(), []);

  // The order of the spreads matters, as later ones win. Before a tariff's figures arrive
  // `figures[product.id]` is `undefined` and adds nothing, so the card shows dots. For a company,
  // `ofCompany` comes last: a loaded price of 1900 on the Freedom card becomes `null` and its
  // subtitle goes, but the count of free cars stays.
  return (
    <View style={styles.panel}>
      <TitleItem locale="category_carvesta_title" />
      {problem && <RetryLine problem={problem} style={styles.problem} onRetry={retry} />}
      <View style={styles.cards}>
        {products.slice(0, isAtRest ? products.length : 2).map((product) => (
          <ProductItem
            key={product.id}
            {...product}
            {...figures[product.id]}
            {...(isCompany && isTariffFreedom(product.id) && ofCompany)}
            isPending={pendingItem === product.id}
            onPress={onPressProductItem}
          />
        ))}
      </View>
    </View>
  );
}

/** Its catalogue has other prices and periods. */
const ofCompany = { subtitle: undefined, price: null };

/**
 * The order here is the order on the screen, and the first two are drawn before the rest. `as
 * const` keeps the titles as literal types, which the cards' locale keys need.
 */
const products = [
  {
    id: TARIFFS_IDS.FREEDOM,
    title: 'freedom_title',
    subtitle: 'freedom_prompt',
    image: require('../../../../assets/images/tariff_cards/2023_winter/freedom.webp'),
  },
  {
    id: TARIFFS_IDS.VOZODERED,
    title: 'vozodered_title',
    subtitle: 'vozodered_prompt',
    image: require('../../../../assets/images/tariff_cards/2023_winter/vozodered.webp'),
  },
  {
    id: TARIFFS_IDS.VAVOVA,
    title: 'vavova_title',
    subtitle: 'vavova_prompt',
    image: require('../../../../assets/images/tariff_cards/2023_winter/vavova.webp'),
  },
  {
    id: TARIFFS_IDS.COUNTRY,
    title: 'country_title',
    subtitle: 'country_prompt',
    image: require('../../../../assets/images/tariff_cards/2023_winter/country.webp'),
  },
] as const;

const styles = StyleSheet.create({
  panel: { paddingHorizontal: scaleHorizontal(16) },
  // Beside the heading, so that the cards stay where they are.
  problem: {
    position: 'absolute',
    top: scaleHorizontal(7),
    right: scaleHorizontal(16),
    alignItems: 'flex-end',
  },
  cards: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: scaleHorizontal(24),
  },
});
