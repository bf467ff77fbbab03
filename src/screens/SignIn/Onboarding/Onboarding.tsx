import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CarouselRef } from 'react-native-reanimated-carousel';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { SCREEN_HEIGHT, SCREEN_WIDTH, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { Carousel } from '@platform/Carousel';
import { onBackKey } from '@platform/onBackKey';

import { PillButton } from '../PillButton';
import { useEntrance } from '../useEntrance';
import { DotsIndicator } from './DotsIndicator';
import { ONBOARDING_CONTENT } from './ONBOARDING_CONTENT';
import { OnboardingItem } from './OnboardingItem';

const LAST_PAGE = ONBOARDING_CONTENT.data.length - 1;

/** What the service offers, in three pages. */
export function Onboarding() {
  const { bottom } = useSafeAreaInsets();
  const carousel = useRef<CarouselRef>(null);
  const [page, setPage] = useState(0);
  const begin = useEntrance();

  useEffect(() => void APP_ANALYTIC_EVENTS.tutorial_pressed(`learn_more_${page + 1}`), [page]);

  const turnBack = useEffectEvent(() => {
    if (page === 0) return false; // the navigator leads back to the greetings
    carousel.current?.prev();
    return true;
  });
  useEffect(() => onBackKey(() => turnBack()), []);

  return (
    <View style={styles.screen}>
      <Carousel
        ref={carousel}
        width={SCREEN_WIDTH}
        height={SCREEN_HEIGHT}
        data={[...ONBOARDING_CONTENT.data]}
        renderItem={({ item }) => <OnboardingItem item={item} />}
        onSnapToItem={setPage}
      />
      <View style={[styles.foot, { bottom: bottom + scaleVertical(24) }]}>
        <DotsIndicator scrollIndex={page} />
        <PillButton
          locale={page === LAST_PAGE ? 'begin' : 'further'}
          kind="next"
          onPress={() => (page === LAST_PAGE ? begin() : carousel.current?.next())}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: APP_COLORS.ONBOARDING_BACKGROUND },
  foot: {
    position: 'absolute',
    left: scaleHorizontal(16),
    right: scaleHorizontal(16),
    gap: scaleVertical(16),
  },
});
