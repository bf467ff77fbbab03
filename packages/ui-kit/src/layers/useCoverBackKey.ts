import { useEffect, useEffectEvent } from 'react';

import { onBackKey } from '@platform/onBackKey';

/** What the phone's back key does while something stands over, or in place of, the whole application. */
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
