import { router } from '@/session/router';
import { StepButton } from '@/shared/buttons/StepButton';
import { MessagePage } from '@/shared/pages/MessagePage';
import { HandHoldingPhone } from '@/shared/pictures/HandHoldingPhone';
import { useAction } from '@/shared/useAction';
import type { LocaleKey } from '@packages/localisation';

/** The rent in hand is no more, though not by the customer's doing here. What comes next begins as after a start. */
export function RentIsOver({ title, why }: { title: LocaleKey; why?: LocaleKey }) {
  const { run: goOn, isRunning } = useAction(async () => {
    await router(true);
    return true;
  });
  return (
    <MessagePage
      picture={<HandHoldingPhone />}
      title={title}
      why={why}
      bottom={<StepButton locale="continue" pending={isRunning} onPress={goOn} />}
    />
  );
}
