import { useCallback, useEffect, useEffectEvent, useState } from 'react';

import type { GoodAnswer } from '@/api/answers';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { logError } from '@packages/logger';
import { network } from '@platform/network';

/** Why there is nothing to show: there is no network, or no good answer came. */
export type LoadingProblem = 'offline' | 'failed';

type Options = {
  /** Milliseconds from an answer to the next question. */
  every?: number;
};

type Round<Content> = {
  /** A new record asks anew. */
  asked: { list: readonly unknown[] };
  isPending: boolean;
  answer?: Content;
  problem?: LoadingProblem;
};

const NETWORK_POLL = 1000;

/**
 * Loads what a screen shows. The list names what the question uses, as for an effect. The answer is absent until a
 * good one has come; the rest tells `Loading` why.
 */
export function useAnswer<Given>(
  question: () => Promise<Given>,
  list: readonly unknown[],
  { every }: Options = {},
) {
  const [round, setRound] = useState<Round<GoodAnswer<Given>>>({ asked: { list }, isPending: true });
  const { asked, isPending, answer, problem } = round;
  // Here and not in an effect, so that the old answer is not drawn once more with the new values.
  if (list.some((value, place) => !Object.is(value, asked.list[place]))) {
    setRound({ asked: { list }, isPending: true });
  }

  const ask = useEffectEvent(question);

  useEffect(() => {
    let isAwaited = true;
    let networkTimer: ReturnType<typeof setTimeout>;
    let retryTimer: ReturnType<typeof setTimeout>;

    async function load() {
      let given: Given | undefined;
      try {
        given = await ask();
      } catch (failure) {
        logError('useAnswer', 'load', failure);
      }
      const isGood = isGoodAnswer(given);
      const isOnline = isGood || (await network.isConnected());
      if (!isAwaited) return;
      if (!isOnline) {
        // The network went while the question was on its way. Most questions now wait for it by themselves.
        retryTimer = setTimeout(load, NETWORK_POLL);
        return;
      }
      clearTimeout(networkTimer);
      isAwaited = false;
      setRound((before) => ({
        asked: before.asked,
        isPending: false,
        ...(isGood ? { answer: given as GoodAnswer<Given> } : getFailed(before.answer)),
      }));
    }

    /** A question that waits for the network says nothing: this does. */
    async function watchNetwork() {
      const isOnline = await network.isConnected();
      if (!isAwaited) return;
      setRound((before) => {
        const wasOnline = before.problem !== 'offline';
        if (isOnline === wasOnline || before.answer !== undefined) return before;
        return { ...before, problem: isOnline ? undefined : 'offline' };
      });
      networkTimer = setTimeout(watchNetwork, NETWORK_POLL);
    }

    void load();
    void watchNetwork();
    return () => {
      isAwaited = false;
      clearTimeout(networkTimer);
      clearTimeout(retryTimer);
    };
  }, [asked]);

  useEffect(() => {
    if (isPending || !every) return;
    const timer = setTimeout(() => setRound(askAgain), every);
    return () => clearTimeout(timer);
  }, [isPending, every]);

  // Stable, so that effects and focus listeners can depend on it.
  const reload = useCallback(() => setRound((before) => ({ ...askAgain(before), problem: undefined })), []);

  return { answer, reload, isPending, problem, onRetry: reload };
}

const askAgain = <Content>(before: Round<Content>): Round<Content> => ({
  ...before,
  asked: { list: before.asked.list },
  isPending: true,
});

/** A good answer outlives the failure of the next question. */
const getFailed = <Content>(answer: Content | undefined): { answer?: Content; problem?: LoadingProblem } =>
  answer === undefined ? { problem: 'failed' } : { answer };
