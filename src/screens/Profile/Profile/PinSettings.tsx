/*
 * Shows the switch for the PIN and, as the store has it, the switch for biometry and the row that
 * sets or changes the PIN. Two values steer this: isPinWanted, the setting, and hasPin, whether a
 * PIN is stored. With a stored PIN both the switch and the row open PinCodeScreen to confirm it;
 * without one the component changes the setting or begins the creation directly.
 */
import { useNavigation } from '@react-navigation/native';
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import KeyRound from 'lucide-react-native/icons/key-round';
import Lock from 'lucide-react-native/icons/lock';
import { View } from 'react-native';

import { NavigationScreenTypes } from '@/navigation/NavigationScreenTypes';
import { Switch } from '@/shared/fields/Switch';
import { Row } from '@/shared/rows/Row';
import { TextVelmora } from '@/shared/texts/TextVelmora';
import { pinCodeInitActions } from '@/store/appState/appStateSlice';
import {
  setAuthWithPinCodeDisable,
  setAuthWithPinCodeEnable,
  setFaceIdOff,
  setFaceIdOn,
} from '@/store/auth/authSlice';
import { useAppDispatch } from '@/store/useAppDispatch';
import { useAppSelector } from '@/store/useAppSelector';
import { useLocale } from '@packages/localisation';
import { IS_IOS } from '@packages/scaling';

const { PIN_CODE_CREATE_SCREEN, PROFILE_SCREEN } = NavigationScreenTypes;
const biometryKey = IS_IOS ? 'biometric_settings' : 'biometric_settings_android';

/** How the application is unlocked. Whoever changes a stored PIN has to know it: the lock's own screen asks for it. */
export function PinSettings() {
  const { getLocale } = useLocale();
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  // Only the fact that a PIN is there leaves the selector, so replacing one PIN by another does
  // not draw the component again.
  const hasPin = useAppSelector(({ auth }) => Boolean(auth.pinCode));
  const isPinWanted = useAppSelector(({ auth }) => auth.isAuthWithPinCodeEnable);
  const isBiometryOn = useAppSelector(({ auth }) => auth.isFaceIdAccepted);

  function onPinSwitched(isOn: boolean) {
    // Nothing is dispatched in this branch, so the setting stays as it was when the confirmation
    // opens. That holds for both directions of the switch.
    if (hasPin) navigation.navigate('PinCodeScreen', { isConfirmPin: true, screenToBack: PROFILE_SCREEN });
    else if (isOn) {
      // The setting goes on before a PIN exists. As long as none is stored, the row below reads
      // pin_set and begins the creation again.
      dispatch(setAuthWithPinCodeEnable());
      dispatch(pinCodeInitActions.begin('create')); // only a PIN locks anything
    } else dispatch(setAuthWithPinCodeDisable());
  }

  function onPinRowPressed() {
    // With no old PIN there is nothing to confirm. Otherwise the old one is asked for under its
    // own title, and screenToBack names the creation screen instead of the profile.
    if (!hasPin) return void dispatch(pinCodeInitActions.begin('create'));
    navigation.navigate('PinCodeScreen', {
      isConfirmPin: true,
      screenToBack: PIN_CODE_CREATE_SCREEN,
      confirmPinTitle: getLocale('use_old_pin_code'),
    });
  }

  // Not wanted: the PIN switch alone, marked as last. Wanted without a PIN: the switch and
  // pin_set. Wanted with a PIN: biometry stands between them, and the last row reads
  // pin_code_settings.
  return (
    <View>
      <TextVelmora look="blockTitle" locale="settings" accessibilityRole="header" />
      <Row
        icon={Lock}
        locale="use_pin_code"
        isLast={!isPinWanted}
        value={
          <Switch
            accessibilityLabel={getLocale('use_pin_code')}
            isOn={isPinWanted}
            onChange={onPinSwitched}
          />
        }
      />
      {isPinWanted && hasPin && (
        <Row
          icon={FingerprintPattern}
          locale={biometryKey}
          value={
            <Switch
              accessibilityLabel={getLocale(biometryKey)}
              isOn={isBiometryOn}
              onChange={(isOn) => dispatch(isOn ? setFaceIdOn() : setFaceIdOff())}
            />
          }
        />
      )}
      {isPinWanted && (
        <Row
          icon={KeyRound}
          locale={hasPin ? 'pin_code_settings' : 'pin_set'}
          isLast
          onPress={onPinRowPressed}
        />
      )}
    </View>
  );
}
