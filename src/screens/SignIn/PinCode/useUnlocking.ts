import { CommonActions } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';

import type { ScreenProps } from '@/base/ScreenProps';
import { NavigationScreenTypes } from '@/navigation/NavigationScreenTypes';
import { router } from '@/session/router';
import { pinCodeInitActions } from '@/store/appState/appStateSlice';
import { clearPinCode, setAuthWithPinCodeDisable, setAuthWithPinCodeEnable } from '@/store/auth/authSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';

/** What a customer who has proved their identity came for: the application, or a change in the profile. */
export function useUnlocking({ navigation, route }: ScreenProps<'PinCodeScreen'>) {
  const dispatch = useAppDispatch();
  const isPinNeededAtStart = useAppSelector(({ auth }) => auth.isAuthWithPinCodeEnable);
  const [isUnlocked, setIsUnlocked] = useState(false);

  // PIN and face may both succeed, and a face may be recognised after the customer has gone back.
  const isOver = useRef(false);
  useEffect(() => {
    isOver.current = false;
    return () => {
      isOver.current = true;
    };
  }, []);

  function unlock() {
    if (isOver.current) return;
    isOver.current = true;
    setIsUnlocked(true);

    const { isConfirmPin = false, screenToBack = '' } = route.params ?? {};
    if (!isConfirmPin) {
      void router(true);
      return;
    }
    if (screenToBack === NavigationScreenTypes.PIN_CODE_CREATE_SCREEN) {
      dispatch(pinCodeInitActions.begin('create'));
      navigation.goBack();
      return;
    }
    if (screenToBack === NavigationScreenTypes.PROFILE_SCREEN) {
      dispatch(isPinNeededAtStart ? setAuthWithPinCodeDisable() : setAuthWithPinCodeEnable());
      dispatch(clearPinCode());
    }
    navigation.dispatch(CommonActions.navigate(screenToBack));
  }

  return { isUnlocked, unlock };
}
