import { useImperativeHandle, useState } from 'react';
import type { ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { useSwipe } from './useSwipe';

export type CarouselRef = { scrollTo: (index: number) => void };

type CarouselProps<Item> = {
  ref?: Ref<CarouselRef>;
  data: readonly Item[];
  renderItem: (slide: { item: Item; index: number }) => ReactElement;
  keyExtractor?: (item: Item, index: number) => string;
  scrollEnabled?: boolean;
  /** Comes as soon as the finger lets go, while the slide still glides to its place. */
  onSnapToItem?: (index: number) => void;
  /** The whole strip, neighbours included. */
  width: number;
  height: number;
  /** One slide with the gap behind it. As wide as the strip when absent. */
  slideWidth?: number;
  /** The chosen slide stands in the middle of the strip, not at its left edge. */
  isCentred?: boolean;
};

/** Slides on either side of the one in front that are drawn. */
const NEIGHBOURS = 3;

/** Slides in a row, one for each swipe. */
export function Carousel<Item>({
  ref,
  data,
  renderItem,
  keyExtractor = (_item, index) => String(index),
  scrollEnabled = true,
  onSnapToItem,
  width,
  height,
  slideWidth = width,
  isCentred = false,
}: CarouselProps<Item>) {
  const last = Math.max(0, data.length - 1);
  const [chosen, setChosen] = useState(0);
  const inFront = Math.min(chosen, last);

  function choose(index: number) {
    setChosen(index);
    onSnapToItem?.(index);
  }

  const { place, swipe, bringToFront } = useSwipe({
    count: data.length,
    slideWidth,
    enabled: scrollEnabled,
    onChosen: choose,
  });
  useImperativeHandle(ref, () => ({ scrollTo: bringToFront }));

  const strip = useAnimatedStyle(() => ({
    transform: [{ translateX: -Math.min(last, Math.max(0, place.get())) * slideWidth }],
  }));
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.frame, { width, height }]}>
        <Animated.View
          style={[
            styles.strip,
            { width: data.length * slideWidth },
            isCentred && { left: (width - slideWidth) / 2 },
            strip,
          ]}
        >
          {data.map((item, index) =>
            Math.abs(index - inFront) > NEIGHBOURS ? null : (
              <View
                key={keyExtractor(item, index)}
                {...(index !== inFront && aside)}
                style={[styles.slide, { left: index * slideWidth, width: slideWidth }]}
              >
                {renderItem({ item, index })}
              </View>
            ),
          )}
        </Animated.View>
      </View>
    </GestureDetector>
  );
}

/** Screen readers and keyboards pass over it. */
const aside = { 'aria-hidden': true, inert: true };

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  // Only what lies within its frame gets touches.
  strip: { height: '100%' },
  slide: { position: 'absolute', top: 0, bottom: 0 },
});
