import { useEffect } from 'react';
import { AccessibilityInfo } from 'react-native';

/** Lets the phone's screen reader say a text that has just appeared. Browsers go by the roles "status" and "alert". */
export function useReadOut(text: string | null | undefined) {
  useEffect(() => {
    if (text) AccessibilityInfo.announceForAccessibility(text);
  }, [text]);
}
