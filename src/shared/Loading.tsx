import type { ReactNode } from 'react';

import { useLocale } from '@packages/localisation';
import type { LocaleKey } from '@packages/localisation';

import { StepButton } from './buttons/StepButton';
import { LoadingPart } from './loading/LoadingPart';
import { MessagePage } from './pages/MessagePage';
import { RoadCone } from './pictures/RoadCone';
import { PROBLEMS } from './PROBLEMS';
import type { LoadingProblem } from './useAnswer';
import { useReadOut } from './useReadOut';

export type LoadingProps = {
  problem?: LoadingProblem;
  /** What the customer should know about the problem. */
  why?: LocaleKey;
  onRetry: () => void;
  /** Stands under "Try again". */
  wayOut?: ReactNode;
};

/**
 * Stands in place of a page that `useAnswer` has not brought yet: a spinner, or what went wrong and a way to ask again.
 * In a part of a page, `LoadingPart` does it.
 */
export function Loading({ problem, why, onRetry, wayOut }: LoadingProps) {
  useReadOut(useLocale(problem && PROBLEMS[problem]).text);
  if (!problem) return <LoadingPart onRetry={onRetry} />;
  return (
    <MessagePage
      role="status"
      picture={<RoadCone />}
      title={PROBLEMS[problem]}
      why={why ?? (problem === 'offline' ? 'page_comes_with_internet' : 'page_not_loaded')}
      bottom={
        <>
          <StepButton locale="retry" onPress={onRetry} />
          {wayOut}
        </>
      }
    />
  );
}
