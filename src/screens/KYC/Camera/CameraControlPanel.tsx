/*
 * Lays out the row of buttons for two situations: shooting, with flash, shutter and camera switch,
 * or judging a photo, with retake and accept. It holds no state: the mode, the flash and the busy
 * flag come in as props, and presses go out through the callbacks. One `pending` goes to whichever
 * buttons are drawn, so they are blocked together.
 */
import CameraIcon from 'lucide-react-native/icons/camera';
import Check from 'lucide-react-native/icons/check';
import Flashlight from 'lucide-react-native/icons/flashlight';
import RotateCcw from 'lucide-react-native/icons/rotate-ccw';
import SwitchCamera from 'lucide-react-native/icons/switch-camera';
import Zap from 'lucide-react-native/icons/zap';
import ZapOff from 'lucide-react-native/icons/zap-off';
import { StyleSheet, View } from 'react-native';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { useLocale } from '@packages/localisation';
import { scaleHorizontal, scaleVertical } from '@packages/scaling';

import { CameraButton } from './CameraButton';
import type { FlashMode } from './flash';

type CameraControlPanelProps = {
  /**
   * Only picks the icon here; the parent changes the mode in answer to `onFlash`.
   */
  flash?: FlashMode;
  /** "confirm" while the customer looks at a photo. */
  mode?: 'take_photo' | 'confirm';
  /**
   * False unless given, as is the switch button, so a parent has to ask for either one.
   */
  showFlashButton?: boolean;
  showSwitchButton?: boolean;
  onFlash?: () => void;
  onSwitch?: () => void;
  /**
   * Reached only from the retake button, so only in "confirm" mode.
   */
  onClearPhoto?: () => void;
  onTakePhoto?: () => void;
  onAcceptPhoto?: () => void;
  /** The camera is busy: no button takes a press. */
  pending?: boolean;
};

/**
 * The button shows the present mode, not the one that the next press brings.
 */
const flashIcons = { off: ZapOff, on: Zap, torch: Flashlight };

/** The buttons under the camera's picture. */
export function CameraControlPanel({
  flash = 'on',
  mode = 'take_photo',
  showFlashButton = false,
  showSwitchButton = false,
  onFlash,
  onSwitch,
  onClearPhoto,
  onTakePhoto,
  onAcceptPhoto,
  pending = false,
}: CameraControlPanelProps) {
  const { getLocale } = useLocale();
  // Returns early, so the flash and switch props have no effect while a photo is judged.
  if (mode === 'confirm')
    return (
      <View style={[styles.row, styles.answers]}>
        <CameraButton
          icon={RotateCcw}
          label={getLocale('photo_retake')}
          hasCaption
          isLarge
          pending={pending}
          onPress={onClearPhoto}
        />
        <CameraButton
          icon={Check}
          label={getLocale('photo_accept')}
          hasCaption
          isLarge
          isNext
          pending={pending}
          onPress={onAcceptPhoto}
        />
      </View>
    );
  // The two side boxes are drawn even when they are empty. Both have the same width, so
  // `space-between` keeps the shutter in the middle whether or not its neighbours are shown.
  return (
    <View style={styles.row}>
      <View style={styles.side}>
        {showFlashButton && (
          <CameraButton
            icon={flashIcons[flash]}
            label={getLocale('camera_flash')}
            pending={pending}
            onPress={onFlash}
          />
        )}
      </View>
      <CameraButton
        icon={CameraIcon}
        label={getLocale('photo_take')}
        isLarge
        isNext
        pending={pending}
        onPress={onTakePhoto}
      />
      <View style={styles.side}>
        {showSwitchButton && (
          <CameraButton
            icon={SwitchCamera}
            label={getLocale('camera_switch')}
            pending={pending}
            onPress={onSwitch}
          />
        )}
      </View>
    </View>
  );
}

/**
 * `answers` comes after `row` and replaces only its side padding, 56 instead of 32, which moves
 * the two answers closer together.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleVertical(120),
    paddingHorizontal: scaleHorizontal(32),
    backgroundColor: APP_COLORS.WHITE,
  },
  answers: { paddingHorizontal: scaleHorizontal(56) },
  side: { width: scaleHorizontal(48) },
});
