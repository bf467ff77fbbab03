import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { SCREEN_HEIGHT, scaleVertical } from '@packages/scaling';

/** The sheet's grabber with the space round it. */
const HANDLE_HEIGHT = scaleVertical(20);
const HIGHEST = SCREEN_HEIGHT * 0.9;

/** Fits a sheet to its content, which reports its size to `onLayout`. */
export function useSnapPoints(initial: string | number) {
  const [spanPoints, setSnapPoints] = useState([initial]);
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const { height } = nativeEvent.layout;
    setSnapPoints([height ? Math.min(height + HANDLE_HEIGHT, HIGHEST) : initial]);
  };
  return { spanPoints, setSnapPoints, onLayout };
}
