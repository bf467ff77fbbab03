import type { Ref } from 'react';
import { Carousel as BaseCarousel } from 'react-native-reanimated-carousel';
import type {
  CarouselPanGesture,
  CarouselProps as BaseProps,
  CarouselRef,
} from 'react-native-reanimated-carousel';

import './mouseAsFinger';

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

/** Slides in a row, one for each swipe. `onSnapToItem` comes when a slide has come to rest. */
export function Carousel<Item>({
  width,
  height,
  slideWidth = width,
  isCentred = false,
  ...props
}: CarouselProps<Item>) {
  return (
    <BaseCarousel
      style={{ width, height }}
      itemSize={slideWidth}
      contentContainerStyle={isCentred && { left: (width - slideWidth) / 2, overflow: 'visible' }}
      onConfigurePanGesture={leaveVerticalMoves}
      {...props}
    />
  );
}
