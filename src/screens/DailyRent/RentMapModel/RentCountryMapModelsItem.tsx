import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';

import type { CountryModel } from '@/api/dealerships';
import { getSizedImageUrl } from '@/base/getSizedImageUrl';
import { APP_COLORS } from '@/base/look/APP_COLORS';
import { PressArea } from '@/shared/buttons/PressArea';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { useAppSelector } from '@/store/useAppSelector';
import { IMAGE_WIDTH_MODEL, SCREEN_WIDTH, scaleHorizontal, scaleVertical } from '@packages/scaling';

import { CardContent } from './CardContent';
import { PromotionGround } from './PromotionGround';
import { RentCountryMapModelsItemButton } from './RentCountryMapModelsItemButton';

type RentCountryMapModelsItemProps = {
  item: CountryModel;
  /** It stands in front or has been there: it is high, and tells its price. */
  isActive: boolean;
  isInFront: boolean;
  bonusMileage?: number | null;
  /** The customer wants to see it in front. */
  onCome: () => void;
};

const HIGH = Math.max(scaleVertical(175), scaleHorizontal(190));
const LOW = scaleVertical(115);
/** The part of the picture that stands above the card. */
const PICTURE_TOP = scaleHorizontal(54);
const MARGIN = scaleHorizontal(15);
export const SLIDE_HEIGHT = PICTURE_TOP + HIGH + MARGIN;

/** A model on its card. A swipe draws only those that change: the others glide, and the map moves meanwhile. */
export const RentCountryMapModelsItem = memo(
  Card,
  // What a press does changes with the models alone.
  (before, now) =>
    before.item === now.item &&
    before.isActive === now.isActive &&
    before.isInFront === now.isInFront &&
    before.bonusMileage === now.bonusMileage,
);

function Card({ item, isActive, isInFront, bonusMileage, onCome }: RentCountryMapModelsItemProps) {
  const isPromoCar = item.enum === 'Harlow Special';
  const carouselIsReady = useAppSelector((state) => state.mapCountry.carouselIsReady);
  return (
    <Animated.View
      style={[
        styles.card,
        isPromoCar && styles.promotion,
        { height: isActive ? HIGH : LOW },
        carouselIsReady && growing,
      ]}
    >
      <PressArea style={styles.content} onPress={isInFront ? undefined : onCome}>
        {isPromoCar && <PromotionGround />}
        <CardContent item={item} isActive={isActive} isPromoCar={isPromoCar} bonusMileage={bonusMileage} />
        {item.image_map && (
          <CustomFastImage
            source={{ uri: getSizedImageUrl(item.image_map, IMAGE_WIDTH_MODEL) }}
            style={styles.picture}
          />
        )}
      </PressArea>
      <RentCountryMapModelsItemButton
        model={item.enum}
        isInFront={isInFront}
        isPromoCar={isPromoCar}
        onCome={onCome}
      />
    </Animated.View>
  );
}

const growing = { transitionProperty: 'height', transitionDuration: 250 } as const;

const styles = StyleSheet.create({
  card: {
    marginBottom: MARGIN,
    marginLeft: MARGIN,
    width: SCREEN_WIDTH * 0.75,
    borderRadius: 15,
    backgroundColor: APP_COLORS.WHITE,
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.08)',
  },
  promotion: { backgroundColor: APP_COLORS.PROMOTION_BG },
  content: { flex: 1 },
  picture: {
    position: 'absolute',
    top: -PICTURE_TOP,
    left: scaleHorizontal(13),
    width: SCREEN_WIDTH / 2,
    height: SCREEN_WIDTH / 2 / 2.45,
    pointerEvents: 'none',
  },
});
