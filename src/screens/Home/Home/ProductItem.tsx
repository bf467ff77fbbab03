/*
 * Draws one pressable card: the free cars, the picture with its badge and loader, then the names
 * and the price. Its figures come as plain props from SubscriptionPanel, and a press hands the
 * card's own id back.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { isTariffCountry, isTariffFreedom } from '@/base/tariffs';
import type { TariffId } from '@/base/tariffs';
import { Touchable } from '@/shared/buttons/Touchable';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { Loader } from '@/shared/loading/Loader';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { scaleHorizontal } from '@packages/scaling';

import { CarsAvailable } from './CarsAvailable';
import { ProductDescription } from './ProductDescription';
import type { ProductDescriptionProps } from './ProductDescription';

/**
 * `title` and `subtitle` come from ProductDescriptionProps and pass through untouched as `names`.
 */
type ProductItemProps = ProductDescriptionProps & {
  id: TariffId;
  /**
   * The number that `require` gives for a bundled picture.
   */
  image: number;
  count?: number;
  /**
   * Puts a loader over the picture and marks the card as busy. It does not stop further presses
   * here.
   */
  isPending: boolean;
  /**
   * Takes the id, so that one function serves all cards. A closure for each card would be new at
   * every render and defeat `memo`.
   */
  onPress: (id: TariffId) => void;
};

/** A tariff's card. It is drawn again only for new numbers, and when it is pressed. */
export const ProductItem = memo(function ProductItem({
  id,
  image,
  count,
  price,
  isPending,
  onPress,
  ...names
}: ProductItemProps) {
  return (
    <Touchable aria-busy={isPending} style={styles.card} onPress={() => onPress(id)}>
      <CarsAvailable count={count} />
      <View style={styles.picture}>
        <CustomFastImage source={image} resizeMode="cover" loading="eager" style={StyleSheet.absoluteFill} />
        {isTariffFreedom(id) && (
          <TextVelmora
            locale="freedom_only_new"
            size={11}
            lineHeight={14}
            color={APP_COLORS.WHITE}
            style={styles.badge}
          />
        )}
        {isPending && <Loader isTranslucent />}
      </View>
      {/* The service names prices of a month, which say nothing about a rent by the day. */}
      <ProductDescription {...names} price={isTariffCountry(id) ? null : price} />
    </Touchable>
  );
});

/**
 * The picture's height follows from its width: 165 / 0.81 is about 204 before scaling. `overflow`
 * cuts the image and the badge to the rounded corners.
 */
const styles = StyleSheet.create({
  card: { gap: scaleHorizontal(8), width: scaleHorizontal(165) },
  picture: {
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    aspectRatio: 0.81,
    borderRadius: scaleHorizontal(10),
    overflow: 'hidden',
  },
  badge: {
    paddingHorizontal: scaleHorizontal(10),
    paddingVertical: scaleHorizontal(6),
    borderTopLeftRadius: scaleHorizontal(10),
    backgroundColor: APP_COLORS.BLUE_SKY,
  },
});
