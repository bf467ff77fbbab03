/*
 * Shows the pages side by side in a paging scroll view, with dots and one button over them. The
 * scroll position leads: the button and the back key only set it moving, and `followPages` then
 * writes `page` once a page has settled. From `page` follow the lit dot, the words and action of
 * the button, the answer to the back key and the analytics event. A swipe therefore has the same
 * effects as a press.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewInstance } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { DotsIndicator } from '@/shared/DotsIndicator';
import { APP_ANALYTIC_EVENTS } from '@packages/analytics';
import { SCREEN_WIDTH, scaleHorizontal, scaleVertical } from '@packages/scaling';
import { onBackKey } from '@platform/onBackKey';

import { PillButton } from '../PillButton';
import { useEntrance } from '../useEntrance';
import { ONBOARDING_CONTENT } from './ONBOARDING_CONTENT';
import { OnboardingItem } from './OnboardingItem';

/**
 * An index and not a count: three pages give 2.
 */
const LAST_PAGE = ONBOARDING_CONTENT.data.length - 1;

/** What the service offers, in three pages. */
export function Onboarding() {
  const { bottom } = useSafeAreaInsets();
  const pages = useRef<ScrollViewInstance>(null);
  const [page, setPage] = useState(0);
  const begin = useEntrance();

  // Runs on mounting too, so the first page is reported as `learn_more_1`. Turning back to a page
  // reports it again.
  useEffect(() => void APP_ANALYTIC_EVENTS.tutorial_pressed(`learn_more_${page + 1}`), [page]);

  // Leaves `page` alone: the scroll events update it when the movement ends.
  const turnTo = (index: number) => pages.current?.scrollTo({ x: index * SCREEN_WIDTH });

  // `true` tells that the key has been dealt with here. Being an effect event, it sees the current
  // `page` though it is registered only once, below.
  const turnBack = useEffectEvent(() => {
    if (page === 0) return false; // the navigator leads back to the greetings
    turnTo(page - 1);
    return true;
  });
  // What `onBackKey` returns becomes the effect's clean-up.
  useEffect(() => onBackKey(() => turnBack()), []);

  /** A page counts once it has come to rest: until then a second press of the button leads to the same one. */
  function followPages({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    // With a width of 400, an offset of 390 gives 0.975, too far from 1 to count; 399 gives 0.9975
    // and sets page 1. The tolerance is there because a resting offset need not be an exact
    // multiple of the width.
    const place = nativeEvent.contentOffset.x / SCREEN_WIDTH;
    const nearest = Math.round(place);
    if (Math.abs(place - nearest) < 0.01) setPage(nearest);
  }

  return (
    <View style={styles.screen}>
      <ScrollView
        ref={pages}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        bounces={false}
        overScrollMode="never"
        scrollEventThrottle={16}
        onScroll={followPages}
      >
        {ONBOARDING_CONTENT.data.map((item) => (
          <OnboardingItem key={item.title} item={item} />
        ))}
      </ScrollView>
      <View style={[styles.foot, { bottom: bottom + scaleVertical(24) }]}>
        <DotsIndicator count={ONBOARDING_CONTENT.data.length} scrollIndex={page} />
        <PillButton
          locale={page === LAST_PAGE ? 'begin' : 'further'}
          kind="next"
          onPress={() => (page === LAST_PAGE ? begin() : turnTo(page + 1))}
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
