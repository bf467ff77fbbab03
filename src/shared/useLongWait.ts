import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useLocale } from '@packages/localisation';
import { toast } from '@platform/toast';

/** Milliseconds after which customers begin to doubt that anything will come. */
const PATIENCE = 10_000;

/** Of all that are waited for now. */
const timers = new Set<ReturnType<typeof setTimeout>>();

/** Whoever has to wait that long is told once that it goes on, however many spinners turn meanwhile. */
export function useLongWait(isWaiting: boolean) {
  const { getLocale } = useLocale();
  const screen = useContext(NavigationContext); // a dialog above all screens has none

  const tell = useEffectEvent(() => {
    if (screen && !screen.isFocused()) return;
    toast.showLong(getLocale('wait_is_long'));
    timers.forEach(clearTimeout);
  });

  useEffect(() => {
    if (!isWaiting) return;
    const timer = setTimeout(() => tell(), PATIENCE);
    timers.add(timer);
    return () => {
      clearTimeout(timer);
      timers.delete(timer);
    };
  }, [isWaiting]);
}
