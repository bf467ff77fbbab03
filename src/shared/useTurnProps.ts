import { useLocale } from '@packages/localisation';

import { getStepProps } from './getStepProps';

/** For the dots under pages: they turn them for those who can't swipe, and say which one is in sight. */
export function useTurnProps(count: number, index: number, onTurn?: (index: number) => void) {
  const { getLocale } = useLocale();
  if (!onTurn || count < 2) return undefined;
  return {
    ...getStepProps((pages) => onTurn(Math.max(0, Math.min(index + pages, count - 1)))),
    accessibilityLabel: getLocale('page'),
    'aria-valuetext': `${index + 1} / ${count}`,
  };
}
