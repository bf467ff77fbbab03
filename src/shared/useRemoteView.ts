import { useEffect, useEffectEvent, useState } from 'react';

import { network } from '@platform/network';

import type { LoadingProblem } from './useAnswer';

type RemoteView = { address: string; attempt: number; isShown: boolean; problem?: LoadingProblem };

const TIME_LIMIT = 30_000;
const NETWORK_POLL = 1000;

/**
 * For a view that loads its address by itself: a page, a document, a film. Draw it with `attempt` as its `key` while
 * there is no problem, and `Loading` with `loading` until it shows something. Without a network, it begins anew when
 * the network is back.
 */
export function useRemoteView(address: string) {
  const [view, setView] = useState(() => begin(address, 1));
  const { attempt, isShown, problem } = view;
  if (view.address !== address) setView(begin(address, attempt + 1));

  const isAwaited = !isShown && !problem;
  const onRetry = () => setView(beginAgain);

  const say = (newProblem: LoadingProblem) =>
    setView((before) => (before.attempt === attempt ? { ...before, problem: newProblem } : before));

  async function onError() {
    say('failed'); // at once: the view would show an error page of its own
    if (!(await network.isConnected())) say('offline');
  }
  const giveUp = useEffectEvent(onError);

  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(giveUp, TIME_LIMIT);
    return () => clearTimeout(timer);
  }, [isAwaited, attempt]);

  useEffect(() => {
    if (problem !== 'offline') return;
    const timer = setInterval(async () => {
      if (!(await network.isConnected())) return;
      setView((before) => (before.problem === 'offline' ? beginAgain(before) : before));
    }, NETWORK_POLL);
    return () => clearInterval(timer);
  }, [problem]);

  return {
    attempt,
    isShown,
    loading: { problem, onRetry },
    onShow: () => setView((before) => (before.isShown ? before : { ...before, isShown: true })),
    onError,
  };
}

const begin = (address: string, attempt: number): RemoteView => ({
  address,
  attempt,
  isShown: false,
  problem: address ? undefined : 'failed',
});

const beginAgain = ({ address, attempt }: RemoteView) => begin(address, attempt + 1);
