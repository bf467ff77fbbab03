import { useEffect, useEffectEvent } from 'react';

import { navigationResetToHome } from '@/navigation/navigationResetToHome';
import {
  selectIsFirebaseEnabled,
  selectIsFirebaseSetupStarted,
  setFirebaseSetupRequested,
} from '@/store/appState/appStateSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/**
 * The way from the first screens into the application. iOS first asks whether it may send notifications; the
 * customer goes on as soon as that is answered, whatever the answer.
 */
export function useEntrance(onEnter?: () => void) {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(selectIsFirebaseEnabled);
  const isSetupStarted = useAppSelector(selectIsFirebaseSetupStarted);

  function enter() {
    onEnter?.();
    dispatch(setFirebaseSetupRequested());
    if (isEnabled || isSetupStarted) navigationResetToHome();
  }

  const goOn = useEffectEvent(enter);
  useEffect(() => {
    if (isSetupStarted) goOn();
  }, [isSetupStarted]);

  return enter;
}
