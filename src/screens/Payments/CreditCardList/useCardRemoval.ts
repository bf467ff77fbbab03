import { useState } from 'react';

import { getCardRemovalObstacles, removePaymentCard } from '@/api/cards';
import type { BoundCard } from '@/api/cards';
import type { Refusal } from '@/api/getRefusal';
import { useAction } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';

type Options = {
  onRemoved: () => void;
  /** It is not known what has become of the card. */
  onUnclear: () => void;
};

/** The chosen card, and its way out: chosen, to be confirmed, removed or not. */
export function useCardRemoval({ onRemoved, onUnclear }: Options) {
  const { getLocale } = useLocale();
  const [card, setCard] = useState<BoundCard>();
  const [isConfirming, setIsConfirming] = useState(false);
  const [error, setError] = useState<string>();

  function end() {
    setIsConfirming(false);
    setCard(undefined);
  }

  const { run: remove, isRunning: isRemoving } = useAction(removePaymentCard, {
    onDone: () => {
      end();
      onRemoved();
    },
    onFailed: (problem, refusal) => {
      end();
      if (refusal) return setError(explain(refusal, getLocale));
      setError(getLocale(problem === 'offline' ? 'no_internet' : 'something_went_wrong'));
      onUnclear();
    },
  });

  return {
    card,
    setCard,
    isConfirming,
    setIsConfirming,
    isRemoving,
    remove: () => card && remove(card.Pan, card.bindingId),
    error,
    closeError: () => setError(undefined),
  };
}

const OBSTACLES = ['debt', 'session', 'session_exp'] as const;

function explain({ message }: Refusal, getLocale: GetLocale): string {
  const found = getCardRemovalObstacles(message);
  const reasons = OBSTACLES.filter((name) => found[name]);
  if (reasons.length)
    return reasons.map((name) => getLocale(`remove_credit_card_error_${name}`)).join('\n\n');
  const isReadable = typeof message === 'string' && message && !message.startsWith('{');
  return isReadable ? message : getLocale('something_went_wrong');
}
