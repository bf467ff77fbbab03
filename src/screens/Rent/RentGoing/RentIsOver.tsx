import { router } from '@/session/router';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { HandHoldingPhone } from '@/shared/pictures/HandHoldingPhone';
import { useAction } from '@/shared/useAction';

/** The owner has ended the rent, or has removed the driver. What comes next begins as after a start. */
export function RentIsOver() {
  const { run: goOn, isRunning } = useAction(async () => {
    await router(true);
    return true;
  });
  return (
    <MessagePage
      picture={<HandHoldingPhone />}
      title="subscribe_finish"
      why="key_works_no_longer"
      bottom={<StepButton locale="continue" pending={isRunning} onPress={goOn} />}
    />
  );
}
