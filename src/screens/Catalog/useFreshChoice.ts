import { useFocusEffect } from '@react-navigation/native';
import type { UnknownAction } from '@reduxjs/toolkit';
import { useCallback } from 'react';

import { useAppDispatch } from '@/store/useAppDispatch';

/**
 * Whoever comes back to a screen chooses anew: each visit begins with these actions, which empty the order. The list has
 * to be the same one at every drawing, or it would run again and again.
 */
export function useFreshChoice(emptying: readonly UnknownAction[]) {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      for (const action of emptying) dispatch(action);
    }, [emptying, dispatch]),
  );
}
