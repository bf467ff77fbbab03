import './mouseAsFinger';

import { usePanGesture } from 'react-native-gesture-handler';
import { useSharedValue, withSpring } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { getNextSlide, SWIPE } from './getNextSlide';

const GLIDE = { duration: 350, dampingRatio: 1 };

type SwipeOptions = {
  count: number;
  slideWidth: number;
  /** What is in front at first. */
  first?: number;
  enabled?: boolean;
  /** Comes as soon as the finger lets go, while the slide still glides to its place. */
  onChosen: (index: number) => void;
};

/** Moves a row of slides with the finger. `place` is what stands in front, with a fraction while the row moves. */
export function useSwipe({ count, slideWidth, first = 0, enabled = true, onChosen }: SwipeOptions) {
  /** In slides, so that it holds when the window is turned. */
  const place = useSharedValue(first);
  const grip = useSharedValue(0);
  /** Known at once, while React may still draw the slide before. */
  const aim = useSharedValue(first);

  /** The row begins to glide first: what the choice draws would hold it up. */
  const choose = (index: number) => void requestAnimationFrame(() => onChosen(index));

  function bringToFront(index: number) {
    'worklet';
    place.set(withSpring(index, GLIDE));
    if (index === aim.get()) return;
    aim.set(index);
    scheduleOnRN(choose, index);
  }

  const swipe = usePanGesture({
    enabled,
    // A finger that moves up or down scrolls the page, also when it starts on a slide.
    activeOffsetX: [-SWIPE, SWIPE],
    onActivate({ translationX }) {
      'worklet';
      grip.set(place.get() + translationX / slideWidth);
    },
    onUpdate({ translationX }) {
      'worklet';
      place.set(grip.get() - translationX / slideWidth);
    },
    onDeactivate({ translationX }) {
      'worklet';
      bringToFront(getNextSlide(Math.min(aim.get(), count - 1), translationX, slideWidth, count));
    },
  });

  return { place, swipe, bringToFront };
}
