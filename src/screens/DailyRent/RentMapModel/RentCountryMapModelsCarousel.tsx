import { use, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useStore } from 'react-redux';

import type { CountryModel } from '@/api/dealerships';
import type { RootState } from '@/store/RootState';
import { useAppSelector } from '@/store/useAppSelector';
import { SCREEN_WIDTH } from '@packages/scaling';
import { useSwipe } from '@platform/useSwipe';

import { RentCountryMapContext } from './RentCountryMapContext';
import { RentCountryMapModelsItem, SLIDE_HEIGHT } from './RentCountryMapModelsItem';

/** A card with the gap beside it. */
const WIDTH = SCREEN_WIDTH * 0.795;
/** Cards on either side of the one in front that are drawn. */
const NEIGHBOURS = 3;

const findModel = (models: CountryModel[], id: string | null) =>
  Math.max(
    0,
    models.findIndex(({ _id }) => _id === id),
  );

/**
 * The free models, side by side. A `Carousel` would cover the map: here it shows, and takes touches, between the cards
 * and above the low ones. The store alone says which of them is in front, so that the markers always agree.
 */
export function RentCountryMapModelsCarousel({ bonusMileage }: { bonusMileage?: number | null }) {
  const { models, onChangeModel } = use(RentCountryMapContext);
  const store = useStore<RootState>();
  const [first] = useState(() => findModel(models, store.getState().mapCountry.selectedModelId));
  const { place, swipe, bringToFront } = useSwipe({
    count: models.length,
    slideWidth: WIDTH,
    first,
    onChosen: onChangeModel,
  });
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: -place.get() * WIDTH }] }));
  return (
    <GestureDetector gesture={swipe}>
      {/* Only what lies within its frame gets touches. */}
      <Animated.View style={[styles.strip, { width: (models.length + 1) * WIDTH }, slide]}>
        <Cards bonusMileage={bonusMileage} bringToFront={bringToFront} />
      </Animated.View>
    </GestureDetector>
  );
}

type CardsProps = { bonusMileage?: number | null; bringToFront: (card: number) => void };

/** They alone learn of a new choice: the gesture would have to be set up anew while the row glides. */
function Cards({ bonusMileage, bringToFront }: CardsProps) {
  const { models } = use(RentCountryMapContext);
  const selectedModelId = useAppSelector((state) => state.mapCountry.selectedModelId);
  // The row glides meanwhile: its cards change when the phone has time.
  const inFront = useDeferredValue(findModel(models, selectedModelId));
  return models.map((item, card) =>
    Math.abs(card - inFront) > NEIGHBOURS ? null : (
      <View key={item._id} style={[styles.place, { left: card * WIDTH }]}>
        <RentCountryMapModelsItem
          item={item}
          isActive={card <= inFront}
          isInFront={card === inFront}
          bonusMileage={bonusMileage}
          onCome={() => bringToFront(card)}
        />
      </View>
    ),
  );
}

const styles = StyleSheet.create({
  strip: { height: SLIDE_HEIGHT, pointerEvents: 'box-none' },
  place: { position: 'absolute', bottom: 0, pointerEvents: 'box-none' },
});
