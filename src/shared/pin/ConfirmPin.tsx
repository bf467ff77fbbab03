/*
 * Puts the pad for the second entry on a PinPage, with the shared look. It compares nothing
 * itself, but hands the first digest and the text for a mismatch on to the pad.
 */
import { useLocale } from '@packages/localisation';
import type { PinDigest } from '@packages/pin';
import { ConfirmPinCode } from '@packages/pin/ConfirmPinCode';

import { pinPadLook } from './pinPadLook';
import { PinPage } from './PinPage';

type ConfirmPinProps = {
  /** The first entry, which the second has to equal. */
  pinFirstStep: PinDigest | null;
  /**
   * SetPinCodeModals ignores the digits and stores the first digest, so it relies on this being
   * called only after a match.
   */
  onSubmitPinCode: (pin: string) => void | Promise<void>;
  onGoBack: () => void;
};

export function ConfirmPin({ pinFirstStep, onSubmitPinCode, onGoBack }: ConfirmPinProps) {
  const { getLocale } = useLocale();
  return (
    <PinPage onGoBack={onGoBack}>
      <ConfirmPinCode
        {...pinPadLook}
        title={getLocale('pin_again')}
        isNotConfirmAlertText={getLocale('not_confirmed')}
        pinFirstStep={pinFirstStep}
        onSubmitPinCode={onSubmitPinCode}
      />
    </PinPage>
  );
}
