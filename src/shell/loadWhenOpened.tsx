import { useState } from 'react';
import type { FunctionComponent } from 'react';

import { Loading } from '@/shared/Loading';
import { useAnswer } from '@/shared/useAnswer';

/**
 * A screen whose code comes when it is first opened: phones have it at hand, a browser may have to fetch it.
 * React's own `lazy` would end in the error panel without a network.
 */
export function loadWhenOpened<Props extends object>(load: () => Promise<FunctionComponent<Props>>) {
  let Loaded: FunctionComponent<Props> | undefined;
  const loadOnce = async () => (Loaded ??= await load());

  function ScreenOnItsWay(props: Props) {
    const { answer: Screen, ...loading } = useAnswer(loadOnce, []);
    return Screen ? <Screen {...props} /> : <Loading {...loading} />;
  }

  return function ScreenWhenLoaded(props: Props) {
    const [Screen] = useState(() => Loaded ?? ScreenOnItsWay); // another one later would lose what it knows
    return <Screen {...props} />;
  };
}
