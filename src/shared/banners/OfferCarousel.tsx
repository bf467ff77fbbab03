/*
 * Shows the offers as slides with dots below. Position goes round in a loop: the dots ask the
 * carousel to scroll, the carousel reports where it has settled, and that index moves the dots.
 * The height goes a similar way, from the measured slides back to the carousel. Both states last
 * until the parent mounts the carousel anew with another key.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { LayoutChangeEvent } from 'react-native';

import { DotsIndicator } from '@/shared/DotsIndicator';
import { SCREEN_WIDTH, scaleHorizontal } from '@packages/scaling';
import { Carousel } from '@platform/Carousel';
import type { CarouselRef } from '@platform/Carousel';

import { PriorityRentBanner } from './PriorityRentBanner';
import { SessionProlongationBanner } from './SessionProlongationBanner';

export type Offer = 'prolongation' | 'priorityBooking';

/** The cards of the given offers, one for each swipe. The neighbours show at the edges. */
export function OfferCarousel({ offers }: { offers: Offer[] }) {
  const carousel = useRef<CarouselRef>(null);
  const [index, setIndex] = useState(0);
  // Starts at the least height of the priority card and only grows: a slide measured at 130 raises
  // 112 to 130, and a later one of 120 leaves it there.
  const [height, setHeight] = useState(scaleHorizontal(112));
  /** All slides are as high as the one with the longest text. */
  const fit = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((highest) => Math.max(highest, nativeEvent.layout.height));
  return (
    <View>
      <Carousel
        ref={carousel}
        width={SCREEN_WIDTH}
        height={height}
        slideWidth={SCREEN_WIDTH - scaleHorizontal(24)}
        isCentred
        data={offers}
        keyExtractor={(offer, position) => `${offer}_${position}`}
        onSnapToItem={setIndex}
        renderItem={({ item }) => (
          <View style={styles.slide} onLayout={fit}>
            {slides[item]}
          </View>
        )}
      />
      <DotsIndicator
        count={offers.length}
        scrollIndex={index}
        onTurn={(next) => carousel.current?.scrollTo(next)}
        style={styles.dots}
      />
    </View>
  );
}

/**
 * With slides 24 narrower than the screen, a centred one leaves 12 at each side; the card's margin
 * of 4 makes it 16, in line with the other banners. `minHeight` and `flexGrow` stretch a card with
 * little text to the common height.
 */
const styles = StyleSheet.create({
  slide: { minHeight: '100%' },
  card: { flexGrow: 1, marginHorizontal: scaleHorizontal(4) },
  dots: { marginTop: scaleHorizontal(12) },
});

/**
 * Must stand below `styles`, which it reads while the module loads. The elements are made once and
 * take nothing from the carousel, so React can skip them when it renders again for a new index. A
 * further `Offer` needs an entry here.
 */
const slides = {
  prolongation: <SessionProlongationBanner style={styles.card} />,
  priorityBooking: <PriorityRentBanner style={styles.card} />,
};
