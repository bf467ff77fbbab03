/*
 * Builds the card of one model in a list: name, pictures, bonus mileage, price and `Badge`, with a
 * link to the page about the model. Two things shape it: the model's name, which picks the
 * promotion look and a few exceptions, and the flags of the tariff and customer, which decide the
 * "from" before the price and whether a pre-order is offered. It holds no state; a press hands the
 * whole `item` back to the caller.
 */
import IdCard from 'lucide-react-native/icons/id-card';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import type { CatalogModel } from '@/api/catalog';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import type { ScreenProps } from '@/base/ScreenProps';
import { Icon } from '@/shared/Icon';
import { BonusMileageLabel } from '@/shared/texts/BonusMileageLabel';
import { Price } from '@/shared/texts/Price';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal } from '@packages/scaling';

import { Badge } from './Badge';
import { getModelName } from './getModelName';
import { ModelInfoCardAboutRow } from './ModelInfoCardAboutRow';
import { ModelInfoCardImages } from './ModelInfoCardImages';
import { LINK_WIDTH, OfferCard } from './OfferCard';
import { PromotionBackground } from './PromotionBackground';

/**
 * The card is wrapped in `memo`, so it skips a render only if each prop is the same as before; an
 * `onPress` made anew at each render of the list would undo that.
 */
export type ModelCardProps = {
  item: CatalogModel;
  onPress: (item: CatalogModel) => void;
  /**
   * Just `navigate` is asked for, and it is passed straight on to the link.
   */
  navigation: Pick<ScreenProps<'RentModelList'>['navigation'], 'navigate'>;
  /** The chosen tariff: some have one price for each model, others begin "from" one. */
  isFreedom?: boolean;
  isVozodered?: boolean;
  /** Companies can't order cars ahead. */
  isLegalEntity?: boolean;
  /** See `useBonusMileage`. */
  bonusMileage?: number | null;
  oldMileage?: number | null;
};

/** A model, its lowest price and whether it can be had. */
export const ModelCard = memo(function ModelCard({
  item,
  onPress,
  navigation,
  isFreedom = false,
  isVozodered = false,
  isLegalEntity = false,
  bonusMileage,
  oldMileage,
}: ModelCardProps) {
  const { getLocale } = useLocale();
  // An exact match on the name; it switches the colours, the background, the pictures, the link's
  // target and the "from".
  const isPromotionCar = item.model === 'Harlow Special';
  const color = isPromotionCar ? APP_COLORS.WHITE : APP_COLORS.MAIN_DARK;
  const { image, image_map, image_map_added = [] } = item;
  // The promotion car shows its single `image`, others `image_map` and then the added ones. Any of
  // these may be undefined, so they are filtered before `ModelInfoCardImages`, which needs real
  // paths. Two paths or more can be swiped.
  const images = isPromotionCar ? [image] : [image_map, ...image_map_added];
  // A price of 0 counts as none, and `LYRAND` shows no price whatever its value.
  const hasPrice = item.model !== 'LYRAND' && Boolean(item.min_price);

  // `PromotionBackground` comes first so that the rest is drawn over it. For companies `preorder`
  // is false whatever the number: with `availability` 0 and `availability_preorder` 5 they see
  // `notify`, others `pre_order`. A `bonusMileage` of null or 0 shows no label.
  return (
    <OfferCard
      style={[styles.card, isPromotionCar && styles.promotionCard]}
      link={
        <ModelInfoCardAboutRow
          model={item}
          navigation={navigation}
          isPromotionCar={isPromotionCar}
          innerStyle={styles.link}
        />
      }
      onPress={() => onPress(item)}
    >
      {isPromotionCar && <PromotionBackground />}
      <TextVelmora look="pageTitle" color={color} style={styles.name}>
        {getModelName(item.model, getLocale)}
      </TextVelmora>
      {item.model === 'Vanto' && (
        <View style={styles.category}>
          <Icon of={IdCard} size={16} />
          <TextVelmora look="caption" locale="b_category" />
        </View>
      )}
      <ModelInfoCardImages
        images={images.filter((path) => path !== undefined)}
        vehiclesCount={item.vehicles_count}
      />
      {Boolean(bonusMileage) && (
        <BonusMileageLabel
          bonusMileage={bonusMileage!}
          oldMileage={oldMileage}
          invertedColorText={isPromotionCar}
          style={styles.bonus}
        />
      )}
      <View style={styles.footer}>
        {hasPrice ? (
          <Price
            sum={item.min_price}
            isFrom={isPromotionCar || isVozodered || (isFreedom && !isLegalEntity)}
            per="a_month"
            color={color}
            style={styles.price}
          />
        ) : (
          <View /> // keeps the badge at the right
        )}
        <Badge
          count={item.availability}
          preorder={!isLegalEntity && item.availability_preorder !== 0}
          preorderCount={item.availability_preorder}
          isPromotionCar={isPromotionCar}
        />
      </View>
    </OfferCard>
  );
});

/**
 * `name` leaves `LINK_WIDTH` free at its right, where the link stands. `overflow: 'hidden'` clips
 * the promotion background to the card. `price` may shrink, so a long sum gives way to the badge.
 */
const styles = StyleSheet.create({
  card: { paddingBottom: scaleHorizontal(24), boxShadow: '0 2px 4px rgba(0, 0, 0, 0.2)' },
  promotionCard: { backgroundColor: APP_COLORS.PROMOTION_BG, overflow: 'hidden' },
  name: { marginRight: LINK_WIDTH },
  link: { paddingVertical: scaleHorizontal(23) }, // beside the name
  category: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: scaleHorizontal(4),
    marginTop: scaleHorizontal(4),
  },
  bonus: { justifyContent: 'center', marginTop: scaleHorizontal(16) },
  footer: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginTop: scaleHorizontal(12),
  },
  price: { flexShrink: 1 },
});
