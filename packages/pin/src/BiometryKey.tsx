/*
 * Draws the key for biometric sign-in, with an icon and a label that follow the kind of
 * recognition.
 */
import FingerprintPattern from 'lucide-react-native/icons/fingerprint-pattern';
import ScanFace from 'lucide-react-native/icons/scan-face';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { StyleProp, ViewStyle } from 'react-native';

import { scaleHorizontal } from '@packages/scaling';
import type { BiometryKind } from '@platform/biometry.types';

import { APP_COLORS } from './APP_COLORS';
import { Key } from './Key';
import { NumPadEnum } from './NumPadEnum';

export type BiometryKeyProps = {
  /** What the phone can recognise its owner by. */
  biometryType?: BiometryKind | null;
  /**
   * Passed to the key as its press handler; nothing here calls it on mount.
   */
  onFaceIdPressOrMount?: () => void;
  /**
   * Like touchIdIcon, takes the place of a default icon and does not receive the shared look.
   */
  faceIdIcon?: ReactNode;
  touchIdIcon?: ReactNode;
  /**
   * Applies to the wrapper of whichever icon is shown, the finger's too.
   */
  faceIdIconStyle?: StyleProp<ViewStyle>;
};

const look = { size: scaleHorizontal(32), strokeWidth: 1.5, color: APP_COLORS.MAIN_TEXT };

/** Asks for the customer's face or finger in place of the PIN. */
export function BiometryKey({
  biometryType,
  onFaceIdPressOrMount,
  faceIdIcon = <ScanFace {...look} />,
  touchIdIcon = <FingerprintPattern {...look} />,
  faceIdIconStyle,
}: BiometryKeyProps) {
  // Any other kind is treated as a finger. Without a kind the Key is still rendered, but with no
  // icon in it.
  const isFace = biometryType === NumPadEnum.FACE_ID_IOS;
  return (
    <Key label={isFace ? 'Face ID' : 'Touch ID'} onPress={onFaceIdPressOrMount}>
      {biometryType && <View style={faceIdIconStyle}>{isFace ? faceIdIcon : touchIdIcon}</View>}
    </Key>
  );
}
