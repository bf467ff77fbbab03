import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { afterInteractions } from '@platform/afterInteractions';
import { foreground } from '@platform/foreground';

/**
 * Runs when the customer comes back: to the screen from another one, or to the application while the screen is still
 * in the stack. Not when it opens, which is when `useAnswer` loads: `useOnReturn(reload)`.
 */
export function useOnReturn(onReturn: (to: 'screen' | 'application') => void) {
  const navigation = useNavigation();
  const run = useEffectEvent(onReturn);

  useEffect(() => {
    let isOpen = true;
    let wasCovered = !navigation.isFocused(); // a stack can be set with other screens above this one
    let wasAway = foreground.getState() !== 'active';
    const comeBack = (to: 'screen' | 'application') => afterInteractions(() => isOpen && run(to));

    const ends = [
      navigation.addListener('blur', () => (wasCovered = true)),
      navigation.addListener('focus', () => {
        if (wasCovered) comeBack('screen');
        wasCovered = false;
      }),
      foreground.onChange((state) => {
        const isAway = state !== 'active';
        if (wasAway && !isAway) comeBack('application');
        wasAway = isAway;
      }),
    ];
    return () => {
      isOpen = false;
      ends.forEach((end) => end());
    };
  }, [navigation]);
}
