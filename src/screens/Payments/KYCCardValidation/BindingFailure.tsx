import { EDGES_ONLY_BOTTOM } from '@/shared/edges';
import { OutcomePage } from '@/shared/pages/OutcomePage';
import { Paragraph } from '@/shared/texts/Paragraph';
import { StepButton } from '@/shared/buttons/StepButton';

import { CardPicture } from './CardPicture';
import type { BindingProblem } from './useCardBinding';

type BindingFailureProps = { problem: BindingProblem; onRetry: () => void };

/** Why the card is not bound yet, and the way to try again. */
export const BindingFailure = ({ problem, onRetry }: BindingFailureProps) => (
  <OutcomePage
    edges={EDGES_ONLY_BOTTOM}
    picture={<CardPicture />}
    title={problem === 'refused' ? 'payment_not_made' : 'something_went_wrong'}
    buttons={<StepButton locale="retry" onPress={onRetry} />}
  >
    <Paragraph locale={problem === 'refused' ? 'payment_not_made_text_2' : 'check_connection'} />
  </OutcomePage>
);
