import { useEffect, useRef, useState } from 'react';

import type { GoodAnswer } from '@/api/answers';
import { getRefusal } from '@/api/getRefusal';
import type { Refusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';
import { logError } from '@packages/logger';
import { withoutWaiting } from '@packages/request';
import { network } from '@platform/network';
import { toast } from '@platform/toast';

import { PROBLEMS } from './PROBLEMS';

/** There is no network, or no good answer came. */
export type ActionProblem = 'offline' | 'failed';

type Options<Given> = {
  /** Only while the screen is open. */
  onDone?: (answer: GoodAnswer<Given>) => void;
  /**
   * In place of the toast, while the screen is open. The refusal is there when the backend itself said no. `tell` shows
   * the toast after all, with other words if some are given; without a network it always says so.
   */
  onFailed?: (
    problem: ActionProblem,
    refusal: Refusal | undefined,
    tell: (failure?: LocaleKey) => void,
  ) => void;
};

/**
 * What a press does: once for each press, further ones are ignored until it has ended. `false` is a failure, as is
 * everything that `isGoodAnswer` refuses. What must reach the store even when the customer has left belongs into
 * `act`.
 */
export function useAction<Arguments extends unknown[], Given>(
  act: (...given: Arguments) => Promise<Given>,
  { onDone, onFailed }: Options<Given> = {},
) {
  const { getLocale } = useLocale();
  const [isRunning, setIsRunning] = useState(false);
  const isBusy = useRef(false); // known at once, unlike the state
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  async function fail(answer?: unknown) {
    const refusal = getRefusal(answer);
    const isOnline = refusal !== undefined || (await network.isConnected());
    const problem = isOnline ? 'failed' : 'offline';
    const tell = (failure: LocaleKey = PROBLEMS.failed) =>
      toast.show(getLocale(isOnline ? failure : PROBLEMS.offline));
    if (onFailed && isOpen.current) onFailed(problem, refusal, tell);
    else tell(); // who has left learns it all the same
  }

  async function run(...given: Arguments): Promise<void> {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRunning(true);
    try {
      if (!(await network.isConnected())) return await fail();
      const answer = await withoutWaiting(() => act(...given)).catch((failure: unknown) =>
        logError('useAction', 'run', failure),
      );
      if (answer === false || !isGoodAnswer(answer)) return await fail(answer);
      if (isOpen.current) onDone?.(answer as GoodAnswer<Given>);
    } finally {
      isBusy.current = false;
      setIsRunning(false);
    }
  }

  return { run, isRunning };
}
