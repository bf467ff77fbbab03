/*
 * Joins the PIN pad to two hooks: one asks for a face or finger, the other decides where a proven
 * customer goes. The right PIN and a recognised face end in the same unlock, which takes effect
 * once and replaces the pad with a loader. A forgotten PIN leads to signing out, after a
 * confirmation.
 */
import type { ScreenProps } from '@/base/ScreenProps';
import { logout } from '@/session/logout';
import { Loader } from '@/shared/loading/Loader';
import { pinCodeStyles } from '@/shared/pin/pinCodeStyles';
import { pinPadLook } from '@/shared/pin/pinPadLook';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { PinCode } from '@packages/pin/PinCode';
import { alert } from '@platform/alert';

import { useBiometry } from './useBiometry';
import { useUnlocking } from './useUnlocking';

/** Asks for the PIN, or for the customer's face or finger, before it lets anybody on. */
export function PinLock(props: ScreenProps<'PinCodeScreen'>) {
  const { getLocale } = useLocale();
  const pinCode = useAppSelector(({ auth }) => auth.pinCode);
  const isFaceIdAccepted = useAppSelector(({ auth }) => auth.isFaceIdAccepted);
  const { isUnlocked, unlock } = useUnlocking(props);
  // Wanted turns false once the lock is open, so the effect inside does not prompt again behind
  // the loader.
  const { biometryType, askForBiometry } = useBiometry(isFaceIdAccepted && !isUnlocked, unlock);

  // Only the second button signs out; cancelling has no handler and leaves the pad as it is.
  const offerToLogOut = () =>
    alert.show({
      title: '',
      message: getLocale('confirm_forgot_password'),
      buttons: [
        { text: getLocale('cancel'), style: 'cancel' },
        { text: getLocale('out'), onPress: () => logout() },
      ],
    });

  // Stands below the hooks, which React needs to run in the same order on every render.
  if (isUnlocked) return <Loader />;
  return (
    <PinCode
      {...pinPadLook}
      title={props.route.params?.confirmPinTitle || getLocale('pin_code')}
      pinFromStorage={pinCode}
      errorMessageNotConfirmedTitle={getLocale('not_valid_pin')}
      onSubmitPinCode={unlock}
      isShowFaceId={isFaceIdAccepted && biometryType !== null}
      biometryType={biometryType}
      faceIdIconStyle={pinCodeStyles.faceIdIcon}
      onFaceIdPressOrMount={askForBiometry}
      forgotPasswordTitle={getLocale('forgot_title')}
      onForgotPassword={offerToLogOut}
      forgotPasswordTitleStyle={pinCodeStyles.forgotPasswordTitle}
      forgotPasswordContainerStyle={pinCodeStyles.forgotPasswordContainer}
    />
  );
}
