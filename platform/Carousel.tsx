import './mouseAsFinger';

import { useState } from 'react';
import type { Ref } from 'react';
import { Carousel as BaseCarousel } from 'react-native-reanimated-carousel';
import type {
  CarouselPanGesture,
  CarouselProps as BaseProps,
  CarouselRef,
} from 'react-native-reanimated-carousel';

type CarouselProps<Item> = Pick<
  BaseProps<Item>,
  | 'data'
  | 'renderItem'
  | 'keyExtractor'
  | 'defaultIndex'
  | 'scrollEnabled'
  | 'progress'
  | 'onProgressChange'
  | 'onSnapToItem'
  | 'testID'
> & {
  ref?: Ref<CarouselRef>;
  /** The whole strip, neighbours included. */
  width: number;
  height: number;
  /** One slide with the gap behind it. As wide as the strip when absent. */
  slideWidth?: number;
  /** The chosen slide stands in the middle of the strip, not at its left edge. */
  isCentred?: boolean;
};

// A finger that moves up or down scrolls the page, also when it starts on a slide.
function leaveVerticalMoves(gesture: CarouselPanGesture) {
  gesture.activeOffsetX([-10, 10]);
  gesture.config.touchAction = 'pan-y';
}

// Only the slide in front is there for screen readers. Version 5.1.1 of the library looks again which one that is only
// when the size of the slides changes.
const IMPERCEPTIBLE = 1e-6;

/** Slides in a row, one for each swipe. `onSnapToItem` comes when a slide has come to rest. */
export function Carousel<Item>({
  width,
  height,
  slideWidth = width,
  isCentred = false,
  onSnapToItem,
  ...props
}: CarouselProps<Item>) {
  const [index, setIndex] = useState(props.defaultIndex ?? 0);

  function rest(slide: number) {
    setIndex(slide);
    onSnapToItem?.(slide);
  }

  return (
    <BaseCarousel
      style={{ width, height }}
      itemSize={slideWidth + index * IMPERCEPTIBLE}
      contentContainerStyle={isCentred && { left: (width - slideWidth) / 2, overflow: 'visible' }}
      onConfigurePanGesture={leaveVerticalMoves}
      onSnapToItem={rest}
      {...props}
    />
  );
}
