import { use, useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, SlideInDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsAtRest } from '@/shared/useIsAtRest';
import { setCarouselIsReady } from '@/store/mapCountry/mapCountrySlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useToastFloor } from '@platform/toastFloor';

import { RentCountryMapContext } from './RentCountryMapContext';
import { RentCountryMapModelsCarousel } from './RentCountryMapModelsCarousel';

/** The cards of the free models, which rise over the lower edge of the map. */
export function RentCountryMapModels({ bonusMileage }: { bonusMileage?: number | null }) {
  const dispatch = useAppDispatch();
  const { models } = use(RentCountryMapContext);
  const { bottom } = useSafeAreaInsets();
  const keepToastsAbove = useToastFloor(bottom);
  const isRisen = useIsAtRest(RISING_TIME);
  useEffect(() => {
    if (isRisen) dispatch(setCarouselIsReady());
  }, [isRisen, dispatch]);

  return (
    <Animated.View
      entering={SlideInDown.duration(RISING_TIME).easing(Easing.bezier(0.5, 1, 0.89, 1))}
      style={[styles.sheet, { bottom }]}
      onLayout={keepToastsAbove}
    >
      {/* In another list the chosen model may have another place. */}
      <RentCountryMapModelsCarousel key={models.map(({ _id }) => _id).join()} bonusMileage={bonusMileage} />
    </Animated.View>
  );
}

const RISING_TIME = 400;

// The map can be reached between the cards.
const styles = StyleSheet.create({
  sheet: { position: 'absolute', right: 0, left: 0, pointerEvents: 'box-none' },
});
