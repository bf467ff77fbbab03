import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { Fiesta } from '@/shared/pictures/Fiesta';
import { useAppDispatch } from '@/store/useAppDispatch';

import { openRunningRent } from '../openRunningRent';

/** The rent has started. */
export function Congratulations() {
  const dispatch = useAppDispatch();
  return (
    <MessagePage
      picture={<Fiesta />}
      title="done"
      why="subscription_started!"
      bottom={<StepButton locale="go!" onPress={() => dispatch(openRunningRent())} />}
    />
  );
}
