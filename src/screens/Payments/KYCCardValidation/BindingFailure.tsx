import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';

import { CardPicture } from './CardPicture';

/** The bank has refused the card. */
export const BindingFailure = ({ onRetry }: { onRetry: () => void }) => (
  <MessagePage
    picture={<CardPicture />}
    title="payment_not_made"
    why="payment_not_made_text_2"
    bottom={<StepButton locale="retry" onPress={onRetry} />}
  />
);
