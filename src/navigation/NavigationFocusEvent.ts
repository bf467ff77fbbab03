import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

type NavigationFocusEventProps = {
  onFocus?: () => void;
  onBlur?: () => void;
};

/** @public Draws nothing; tells when the screen around it comes into view and when it leaves. */
export function NavigationFocusEvent({ onFocus, onBlur }: NavigationFocusEventProps) {
  // The effect runs again whenever the function changes.
  const effect = useCallback(() => {
    onFocus?.();
    return () => onBlur?.();
  }, [onFocus, onBlur]);

  useFocusEffect(effect);
  return null;
}
