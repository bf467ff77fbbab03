import { matchesPinDigest } from './pinDigest';
import type { PinDigest } from './pinDigest';
import { PinPad } from './PinPad';
import type { PinPadProps } from './PinPad';

type ConfirmPinCodeProps = PinPadProps & {
  /** The first entry. */
  pinFirstStep: PinDigest | null;
  isNotConfirmAlertText?: string;
  errorMessageNotConfirmedTitle?: string;
};

/** Takes the second entry of a new PIN, which has to equal the first. */
export const ConfirmPinCode = ({
  pinFirstStep,
  isNotConfirmAlertText,
  errorMessageNotConfirmedTitle,
  ...pad
}: ConfirmPinCodeProps) => (
  <PinPad
    {...pad}
    isAccepted={(pin) => matchesPinDigest(pin, pinFirstStep)}
    refusal={
      isNotConfirmAlertText ||
      errorMessageNotConfirmedTitle ||
      'Введенные пароли не совпадают, попробуйте еще раз'
    }
  />
);
