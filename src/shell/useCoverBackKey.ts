import { useEffect, useEffectEvent } from 'react';

import { onBackKey } from '@platform/onBackKey';

/** What the phone's back key does while something covers the whole application. Nothing under it hears of the key. */
export function useCoverBackKey(onBack: () => void) {
  const goBack = useEffectEvent(onBack);
  useEffect(
    () =>
      onBackKey(() => {
        goBack();
        return true;
      }),
    [],
  );
}
