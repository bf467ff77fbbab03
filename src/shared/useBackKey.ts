import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { onBackKey } from '@platform/onBackKey';

/** What the phone's back key does while the screen is in sight. A dialog over it takes the key first. */
export function useBackKey(onBack: () => void) {
  const navigation = useNavigation();
  const goBack = useEffectEvent(onBack);

  useEffect(
    () =>
      onBackKey(() => {
        const isInSight = navigation.isFocused();
        if (isInSight) goBack();
        return isInSight;
      }),
    [navigation],
  );
}
