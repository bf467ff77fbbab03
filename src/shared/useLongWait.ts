import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

/** Milliseconds after which customers begin to doubt that anything will come. */
const PATIENCE = 10_000;

/** Whoever has to wait that long is told once that it goes on. */
export function useLongWait(isWaiting: boolean) {
  const { getLocale } = useLocale();
  const screen = useContext(NavigationContext); // a dialog above all screens has none

  const tell = useEffectEvent(() => {
    if (screen?.isFocused() ?? true) toast.showLong(getLocale('wait_is_long'));
  });

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => tell(), PATIENCE);
    return () => clearTimeout(timer);
  }, [isWaiting]);
}
