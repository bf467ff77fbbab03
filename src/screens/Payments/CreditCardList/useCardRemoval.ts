/*
 * Keeps the state of removing one bound card: the chosen card, whether the question is open, and
 * the last error. The removal itself runs in removeOnce through the shared action hook, and either
 * outcome first clears the choice and the question. Success then calls onRemoved, a refusal is put
 * into words, and a failure without one also calls onUnclear.
 */
import { useState } from 'react';

import { getCardRemovalObstacles, removePaymentCard } from '@/api/cards';
import type { BoundCard } from '@/api/cards';
import type { Refusal } from '@/api/getRefusal';
import { isGoodAnswer } from '@/api/isGoodAnswer';
import { useAction } from '@/shared/useAction';
import { useLocale } from '@packages/localisation';
import type { GetLocale } from '@packages/localisation';

import { fetchCreditCardList } from './fetchCreditCardList';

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

  const { run: remove, isRunning: isRemoving } = useAction(removeOnce, {
    onDone: () => {
      end();
      onRemoved();
    },
    onFailed: (problem, refusal) => {
      end();
      // A refusal is an answer about this very card, so it is explained and onUnclear is not
      // called.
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
    // Does nothing while no card is chosen.
    remove: () => card && remove(card),
    error,
    closeError: () => setError(undefined),
  };
}

/** The card may be gone although the answer was lost. */
async function removeOnce({ Pan, bindingId }: BoundCard) {
  const answer = await removePaymentCard(Pan, bindingId);
  if (isGoodAnswer(answer)) return answer;
  const cards = await fetchCreditCardList();
  // Only a list that was fetched well can show that the card is gone; the result is then true in
  // place of the failed answer. An empty list counts as well, since every() holds for it.
  // Otherwise the first answer goes back.
  return (isGoodAnswer(cards) && cards.every((card) => card.bindingId !== bindingId)) || answer;
}

const OBSTACLES = ['debt', 'session', 'session_exp'] as const;

function explain({ message }: Refusal, getLocale: GetLocale): string {
  const found = getCardRemovalObstacles(message);
  // The texts follow the order of OBSTACLES: with both debt and session found, the debt comes
  // first and an empty line parts the two.
  const reasons = OBSTACLES.filter((name) => found[name]);
  if (reasons.length)
    return reasons.map((name) => getLocale(`remove_credit_card_error_${name}`)).join('\n\n');
  // A message that begins with a brace is taken for data, not for words to show.
  const isReadable = typeof message === 'string' && message && !message.startsWith('{');
  return isReadable ? message : getLocale('something_went_wrong');
}
