/*
 * Puts the pad for the first entry on a PinPage, with the shared look. It keeps no state: the
 * digits go straight to `onSubmitPinCode`, and what follows is the caller's choice.
 */
import { useLocale } from '@packages/localisation';
import { CreatePinCode } from '@packages/pin/CreatePinCode';

import { pinPadLook } from './pinPadLook';
import { PinPage } from './PinPage';

type CreatePinProps = {
  onSubmitPinCode: (pin: string) => void | Promise<void>;
  onGoBack: () => void;
};

export function CreatePin({ onSubmitPinCode, onGoBack }: CreatePinProps) {
  const { getLocale } = useLocale();
  return (
    <PinPage onGoBack={onGoBack}>
      <CreatePinCode {...pinPadLook} title={getLocale('pin_create')} onSubmitPinCode={onSubmitPinCode} />
    </PinPage>
  );
}
