/*
 * Asks for the PIN and checks it against the stored digest. `PinPad` collects the digits and calls
 * `isAccepted` when the last one is in; a match goes on to `onSubmitPinCode`, anything else shows
 * the refusal and counts it. The button for a forgotten code is handed over as a child and so
 * appears below the keys.
 */
import type { BiometryKeyProps } from './BiometryKey';
import { ForgotPassword } from './ForgotPassword';
import type { ForgotPasswordProps } from './ForgotPassword';
import { matchesPinDigest } from './pinDigest';
import type { PinDigest } from './pinDigest';
import { PinPad } from './PinPad';
import type { PinPadProps } from './PinPad';

type PinCodeProps = PinPadProps &
  BiometryKeyProps &
  ForgotPasswordProps & {
    /**
     * With `null` no entry is accepted, because `matchesPinDigest` answers false for it.
     */
    pinFromStorage: PinDigest | null;
    /**
     * Takes precedence over `errorMessageNotConfirmedTitle`; if both are absent or empty, the
     * built-in text is shown.
     */
    isNotConfirmAlertText?: string;
    errorMessageNotConfirmedTitle?: string;
    /** Shows the key that asks for the customer's face or finger. */
    isShowFaceId?: boolean;
    isShowForgotPassword?: boolean;
  };

/** Unlocks with the stored PIN. */
export const PinCode = ({
  pinFromStorage,
  isNotConfirmAlertText,
  errorMessageNotConfirmedTitle,
  isShowForgotPassword = true,
  forgotPasswordTitle,
  onForgotPassword,
  forgotPasswordTitleStyle,
  forgotPasswordContainerStyle,
  ...pad
}: PinCodeProps) => (
  <PinPad
    {...pad}
    isAccepted={(pin) => matchesPinDigest(pin, pinFromStorage)}
    refusal={isNotConfirmAlertText || errorMessageNotConfirmedTitle || 'Неверный пароль, попробуйте еще раз'}
  >
    {isShowForgotPassword && (
      <ForgotPassword
        forgotPasswordTitle={forgotPasswordTitle}
        onForgotPassword={onForgotPassword}
        forgotPasswordTitleStyle={forgotPasswordTitleStyle}
        forgotPasswordContainerStyle={forgotPasswordContainerStyle}
      />
    )}
  </PinPad>
);
