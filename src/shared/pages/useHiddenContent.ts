import { useRef, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** The page needs these itself: nobody can give it others. */
export type TakenProps = keyof ReturnType<typeof useHiddenContent>['handlers'];

/** Tells on which sides there is more of a scrolled list than one sees. */
export function useHiddenContent() {
  const place = useRef({ offset: 0, window: 0, content: 0 });
  const [isAbove, setIsAbove] = useState(false);
  const [isBelow, setIsBelow] = useState(false);

  function update(changed: Partial<typeof place.current>) {
    const { offset, window, content } = Object.assign(place.current, changed);
    setIsAbove(offset > 1);
    setIsBelow(window > 0 && content - offset - window > 1);
  }

  return {
    place,
    hidden: { isAbove, isBelow },
    handlers: {
      scrollEventThrottle: 32,
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        update({ offset: nativeEvent.contentOffset.y }),
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => update({ window: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, content: number) => update({ content }),
    },
  };
}
