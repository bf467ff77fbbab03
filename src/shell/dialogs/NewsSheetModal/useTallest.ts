import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

/** The height of the tallest of several elements, which report their size to the given function. */
export function useTallest() {
  const [height, setHeight] = useState(0);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeight((tallest) => Math.max(tallest, nativeEvent.layout.height));
  return [height, onLayout] as const;
}
