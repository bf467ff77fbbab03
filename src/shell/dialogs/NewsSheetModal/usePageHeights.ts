import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** How high each page is. Each reports its size to `keepHeight` of its index. */
export function usePageHeights() {
  const [pageHeights, setPageHeights] = useState<number[]>([]);
  const keepHeight = (index: number) => (event: LayoutChangeEvent) => {
    const { height } = event.nativeEvent.layout;
    setPageHeights((heights) => Object.assign([...heights], { [index]: height }));
  };
  return { pageHeights, keepHeight };
}
