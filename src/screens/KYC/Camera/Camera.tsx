/*
 * Shows the live camera with its controls, and the photo over it once one is taken. `useCamera`
 * holds the device, the photo and the actions; this component draws their state and sends taps on
 * as focus points. Without a camera or a permission a notice takes the place of the picture,
 * unless a photo already waits for its answer.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureDetector, useTapGesture } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';

import { APP_COLORS } from '@/base/look/APP_COLORS';
import { styles as commonStyles } from '@/base/look/styles';
import type { ScreenProps } from '@/base/ScreenProps';
import { CustomFastImage } from '@/shared/CustomFastImage';
import { EDGES_WITHOUT_TOP } from '@/shared/edges';
import { Loader } from '@/shared/loading/Loader';
import { useIsAtRest } from '@/shared/useIsAtRest';
import { useLocale } from '@packages/localisation';
import { Camera as CameraView } from '@platform/Camera';
import { cameraPermission } from '@platform/cameraPermission';

import { CameraControlPanel } from './CameraControlPanel';
import { CameraFocusAnimation } from './CameraFocusAnimation';
import type { FocusPoint } from './CameraFocusAnimation';
import { CameraGuideView } from './CameraGuideView';
import { CameraNotice } from './CameraNotice';
import { CameraPermissionModal } from './CameraPermissionModal';
import { useCamera } from './useCamera';
import { useCameraPermission } from './useCameraPermission';

/** Takes one photo, and hands it over once the customer has looked at it and accepted it. */
export function Camera({ navigation, route: { params = {} } }: ScreenProps<'Camera'>) {
  const { getLocale } = useLocale();
  const { hasPermission, requestPermission } = useCameraPermission();
  // The permission goes in because the camera depends on it, and `goBack` is how the hook leaves
  // the screen. Opened without params, the screen works with an empty set of them.
  const { device, photo, ...camera } = useCamera({ ...params, hasPermission, onClose: navigation.goBack });

  // A camera that starts makes the opening transition stutter.
  const isReady = useIsAtRest(350) || Boolean(photo);

  // A shared value, so moving the point does not draw the screen again.
  const focus = useSharedValue<FocusPoint | null>(null);
  useEffect(() => focus.set(null), [focus, photo, camera.position]); // the point belongs to the picture before
  // Runs on the JavaScript thread, where the camera's ref and its methods can be reached.
  const tap = useTapGesture({
    runOnJS: true,
    onBegin({ x, y, numberOfPointers }) {
      // One finger at (120, 300) focuses there. Two fingers, or a camera that cannot focus, give
      // `null`, which also clears the earlier point.
      const point = camera.canFocus && numberOfPointers === 1 ? { x, y } : null;
      focus.set(point);
      // The view may be unmounted, and focusing may fail; neither matters to the customer, who can
      // tap again.
      if (point) void camera.view.current?.focus(point).catch(() => undefined);
    },
  });

  // A photo that was taken stays open to be accepted even if the camera is gone by now.
  if (camera.isMissing && !photo)
    return <CameraNotice text={getLocale('camera_not_found')} button="back" onPress={navigation.goBack} />;
  // Only a plain `false` counts as refused. While the answer is still unknown, the screen falls
  // through to the loader below.
  if (hasPermission === false && !photo)
    return (
      <>
        <CameraNotice
          text={getLocale('camera_permission_text')}
          button="settings"
          onPress={cameraPermission.openSettings}
        />
        <CameraPermissionModal requestPermission={requestPermission} />
      </>
    );
  // The photo is laid over the camera view instead of replacing it, so rejecting it brings the
  // live picture back without mounting the camera again. The guide lies above both, and is told
  // whether there is a photo. The panel's mode follows from the photo alone, and a pending state
  // is shown only until there is one. The flash button appears for either a flash or a torch, but
  // the light stays on only in "torch".
  return (
    <SafeAreaView style={commonStyles.fill} edges={EDGES_WITHOUT_TOP}>
      <View style={styles.picture}>
        {isReady && device ? (
          <GestureDetector gesture={tap}>
            <View style={commonStyles.fill}>
              <CameraView
                ref={camera.view}
                position={camera.position}
                isActive={camera.isActive}
                isTorchOn={camera.flash === 'torch'}
                style={commonStyles.fill}
                onInitialized={camera.reportInitialized}
              />
            </View>
          </GestureDetector>
        ) : (
          <Loader position="relative" />
        )}
        {photo && (
          <CustomFastImage
            source={{ uri: photo.uri ?? photo.path }}
            resizeMode="cover"
            cachePolicy="memory" // a copy on the disk would outlive the photo
            style={StyleSheet.absoluteFill}
          />
        )}
        {params.guide && <CameraGuideView guide={params.guide} hasPhoto={Boolean(photo)} />}
        {device?.supportsFocus && <CameraFocusAnimation focus={focus} />}
      </View>
      <CameraControlPanel
        mode={photo ? 'confirm' : 'take_photo'}
        flash={camera.flash}
        showFlashButton={device?.hasFlash || device?.hasTorch}
        showSwitchButton={params.showSwitchButton && camera.canSwitch}
        pending={!photo && camera.isPending}
        onFlash={camera.changeFlash}
        onSwitch={camera.switchCamera}
        onTakePhoto={camera.takePhoto}
        onClearPhoto={camera.rejectPhoto}
        onAcceptPhoto={camera.acceptPhoto}
      />
    </SafeAreaView>
  );
}

/**
 * Clips whatever reaches past the picture, and keeps it black until the camera delivers.
 */
const styles = StyleSheet.create({
  picture: { flex: 1, overflow: 'hidden', backgroundColor: APP_COLORS.BLACK },
});
