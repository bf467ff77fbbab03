import type { NavigationProp } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { foreground } from '@platform/foreground';

type Navigation = Pick<NavigationProp<ReactNavigation.RootParamList>, 'addListener'>;

/**
 * Follows a value only when the customer comes back to the screen or to the application. What appears or vanishes before
 * their eyes would move the rows below it from under the finger.
 */
export function useUnseenChange<Value>(value: Value, navigation: Navigation): Value {
  const [shown, setShown] = useState(value);
  const follow = useEffectEvent(() => setShown(value));
  useEffect(() => {
    const ends = [navigation.addListener('focus', () => follow()), foreground.onChange(() => follow())];
    return () => ends.forEach((end) => end());
  }, [navigation]);
  return shown;
}
